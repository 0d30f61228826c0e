import type { ComponentType } from 'react'
import { isNullOrEmptyArray } from '@/core/utils/common'
import { PdpActions } from '@/shop/product/PdpActions'
import { informationOf } from '../data/information'
import type { WidgetsMap } from '../data/records'
import { RecommendedRail } from './rail/RecommendedRail'
import { InformationWidget } from './widgets/InformationWidget'
import { NutritionWidget } from './widgets/NutritionWidget'
import { SourcingWidget } from './widgets/SourcingWidget'

/** How a widget's record is drawn. */
export type WidgetView<Record = any> = {
  isVisible: (record: Record) => boolean
  View: ComponentType<{
    record: Record
    /** Scrolls to the widget unless all of it shows. */
    bringIntoSight: () => void
  }>
  /** What events call the widget. */
  id: string
  name: string
  /** Its events don't name the page's product. */
  isAboutOthers?: boolean
}

const { getInformationSwitches } = PdpActions

/** What the page draws below its masthead, by the type that the service gives a widget. */
export const pdpWidgets = {
  description: {
    isVisible: hasInformation,
    View: InformationWidget,
    id: '12',
    name: 'InfoSection',
  },
  usp: {
    isVisible: (record) =>
      !isNullOrEmptyArray(record?.sourcingTags) && !!getInformationSwitches().show_sourcing_information,
    View: SourcingWidget,
    id: '13',
    name: 'SourceSection',
  },
  nutritionalInfo: {
    isVisible: (record) =>
      !isNullOrEmptyArray(record?.nutritionalInfo) && !!getInformationSwitches().show_nutritional_information,
    View: NutritionWidget,
    id: '14',
    name: 'NutriValueSection',
  },
  recommendedProducts: {
    isVisible: (record) => !isNullOrEmptyArray(record?.products),
    View: RecommendedRail,
    id: '15',
    name: 'Youmayalsolike',
    isAboutOthers: true,
  },
} satisfies { [Type in keyof WidgetsMap]: WidgetView<WidgetsMap[Type]> }

export type WidgetType = keyof typeof pdpWidgets

export const isDrawable = (type: string): type is WidgetType => Object.hasOwn(pdpWidgets, type)

function hasInformation(record: WidgetsMap['description']) {
  const { columns, highlights } = informationOf(record)
  return columns.length > 0 || highlights.length > 0
}
