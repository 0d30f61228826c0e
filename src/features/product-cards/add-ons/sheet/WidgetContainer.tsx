import type { ComponentType } from 'react'
import { type OfferedAssociation, WidgetType } from '../data/addOnLayout'
import { CarouselLargeWidget, CarouselSmallWidget } from './CarouselWidgets'
import { VerticalListWidget } from './VerticalListWidget'

const widgets: Record<string, ComponentType<OfferedAssociation> | undefined> = {
  [WidgetType.list]: VerticalListWidget,
  [WidgetType.carouselSmall]: CarouselSmallWidget,
  [WidgetType.carouselLarge]: CarouselLargeWidget,
}

/** One association in the layout that the shop chose for it. */
export function WidgetContainer(association: OfferedAssociation) {
  const Widget = widgets[association.associatedData.layout ?? '']
  return Widget ? <Widget {...association} /> : null
}
