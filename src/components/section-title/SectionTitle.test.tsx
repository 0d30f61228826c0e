import { render, screen } from '@testing-library/react-native'
import type { ComponentProps } from 'react'
import SectionTitle from './SectionTitle'

const icons = ['section-title-icon-beside-text', 'section-title-icon-beside-divider', 'section-title-icon']

type Case = Pick<ComponentProps<typeof SectionTitle>, 'orientation' | 'iconPosition'> & { shown: string[] }

test.each<Case>([
  { orientation: 'left', shown: [] },
  { orientation: 'left', iconPosition: 'besidesText', shown: [icons[0]!] },
  { orientation: 'left', iconPosition: 'besidesDivider', shown: [icons[1]!] },
  { orientation: 'center', shown: [] },
  { orientation: 'center', iconPosition: 'besidesText', shown: [icons[0]!] },
  { orientation: 'center', iconPosition: 'besidesDivider', shown: [icons[1]!] },
  { orientation: 'right', shown: [icons[2]!] },
])('$orientation with the icon $iconPosition shows $shown', ({ shown, ...props }) => {
  const title = render(<SectionTitle title="Offers" buttonText="View all" iconVisible {...props} />)
  expect(icons.filter((icon) => screen.queryByTestId(icon))).toEqual(shown)
  expect(screen.queryByText('View all') !== null).toBe(props.orientation === 'left')

  title.rerender(<SectionTitle title="Offers" {...props} />)
  expect(icons.filter((icon) => screen.queryByTestId(icon))).toEqual([])
})
