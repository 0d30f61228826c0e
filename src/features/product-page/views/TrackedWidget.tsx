import type { ReactNode } from 'react'
import type { ContextValues } from '@/framework/tracking/records/models'
import { useContainer, withFrameworkContainer } from '@/framework/tracking/useContainer'

type Props = { id: string; name: string; product?: ContextValues['product']; children: ReactNode }

export const TrackedWidget = withFrameworkContainer(({ id, name, product, children }: Props) => {
  useContainer({
    id,
    type: 'widget',
    baseContextValues: { widget: { widgetName: name, widgetId: id }, product },
  })
  return children
})
