import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { useRef } from 'react'
import { pretendHost } from '@tests/setup/host'
import { pass } from '@tests/setup/time'
import { CategoryDropdownTitle, type DropdownTitleHandle } from './CategoryDropdownTitle'
import { Dropdown, type DropdownHandle } from './Dropdown'

const chicken = { id: 10, subtitle: 'Chicken' }
const handleOptionPress = jest.fn()

function Page() {
  const dropdown = useRef<DropdownHandle>(null)
  const title = useRef<DropdownTitleHandle>(null)
  return (
    <>
      <CategoryDropdownTitle
        ref={title}
        selectedCategory={chicken}
        onDropdownPress={() => dropdown.current?.toggelCategoryDropdown()}
      />
      <Dropdown
        ref={dropdown}
        iconRef={title}
        l1categoryItems={[chicken, { id: 60, subtitle: 'Eggs', display_type: 'DEFAULT' }]}
        handleOptionPress={handleOptionPress}
      />
    </>
  )
}

const title = () => screen.getAllByRole('button', { name: 'Chicken' })[0]!
const eggs = () => screen.queryByRole('button', { name: 'Eggs' })

beforeEach(() => {
  jest.useFakeTimers()
  render(<Page />)
  fireEvent.press(screen.getByTestId('listingArrow'))
})

test('a pick counts at once, and the panel goes a little later', async () => {
  await pass(300)
  expect(title()).toBeExpanded()
  fireEvent.press(eggs()!)
  expect(handleOptionPress).toHaveBeenCalledWith(60, 'DEFAULT')

  await pass(400)
  expect(title()).toBeExpanded()
  await pass(300)
  expect(eggs()).toBeNull()
  expect(title()).toBeCollapsed()
})

test('the title removes a panel that waits to close, and opens it anew', async () => {
  await pass(300)
  fireEvent.press(eggs()!)
  fireEvent.press(title())
  expect(eggs()).toBeNull()

  fireEvent.press(title())
  await pass(1000)
  expect(eggs()).toBeOnTheScreen()
})

test('a back press closes the panel', async () => {
  await pass(300)
  act(() => void pretendHost.back())
  await pass(300)
  expect(eggs()).toBeNull()
})
