import { type ComponentType, useEffect } from 'react'
import { useOnChange } from '@/core/utils/useOnChange'
import { useRenewed } from '@/core/utils/useRenewed'
import { AnalyticsContext, useAnalyticsContext } from './AnalyticsContext'
import { BaseContainerAnalytics, type NodeDescription } from './objects/BaseContainerAnalytics'
import { ScreenAnalyticsObject } from './objects/ScreenAnalyticsObject'
import { type Position, useViewabilityContext } from './viewability/TrackedList'
import { ImpressionType, ViewType } from './vocabulary'

type NodeKind = new (...args: ConstructorParameters<typeof BaseContainerAnalytics>) => BaseContainerAnalytics

type NodeAnalytics = Pick<
  BaseContainerAnalytics,
  | 'customEvent'
  | 'getBaseEventData'
  | 'updateBaseContext'
  | 'replaceBaseContext'
  | 'sendInteractionEvent'
  | 'sendImpressionEvent'
  | 'resetTransactionId'
>

/** Gives a view its own place among the containers and items of the screen, for the view to describe. */
export const withNode =
  (Kind: NodeKind) =>
  <Props extends object>(View: ComponentType<Props>) =>
    function TrackedView(props: Props & { analyticsPosition?: Position }) {
      const enclosing = useAnalyticsContext<ScreenAnalyticsObject | BaseContainerAnalytics>(
        ScreenAnalyticsObject,
        BaseContainerAnalytics,
      )
      const row = useViewabilityContext()
      const node = useRenewed(
        () => new Kind(enclosing, row),
        (current) => current.enclosing === enclosing && current.row === row,
      )
      node.placeAt(props.analyticsPosition)
      return (
        <AnalyticsContext value={node}>
          <View {...props} />
        </AnalyticsContext>
      )
    }

export function useNode(kind: NodeKind, description: NodeDescription): NodeAnalytics {
  const node = useAnalyticsContext(kind)
  node.describe(description)
  useOnChange(description.baseContextValues, (values) => node.updateBaseContext(values))
  useImpressionTrigger(node)
  return node
}

function useImpressionTrigger(node: BaseContainerAnalytics) {
  useEffect(() => {
    const { row, impressionType } = node
    if (impressionType === ImpressionType.view) {
      if (!row) node.sendImpressionEvent({ impressionType: ViewType.View })
      return
    }
    if (impressionType === ImpressionType.blockImpressionEvent) return
    return row?.registerOnImpression(
      impressionListener(
        impressionType,
        row.list.level,
        () => node.countSeen(),
        () => node.sendImpressionEvent({ impressionType: ViewType.Impression }),
      ),
    )
  }, [node])
}

const { singleImpression, immediateImpression, immediateImpressionBlockFirst } = ImpressionType

/**
 * Decides, each time a row has come into view, whether what stands in it is reported once more.
 * `countSeen` gives how many times it has been seen by now.
 */
export const impressionListener =
  (policy: ImpressionType, ownLevel: number, countSeen: () => number, send: () => void) =>
  (level: number) => {
    const isImmediate = policy === immediateImpression || policy === immediateImpressionBlockFirst
    if (isImmediate && level !== ownLevel) return
    const isFirst = countSeen() === 1
    if (policy === singleImpression && !isFirst) return
    if (policy === immediateImpressionBlockFirst && isFirst) return
    send()
  }
