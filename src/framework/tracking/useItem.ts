import { ItemAnalyticsObject, type NodeDescription } from './objects/BaseContainerAnalytics'
import { useNode, withNode } from './trackedNode'

/** Wraps every view that calls `useItem`. */
export const withFrameworkItem = withNode(ItemAnalyticsObject)

export const useItem = (description: NodeDescription) => ({
  itemAnalytics: useNode(ItemAnalyticsObject, description),
})
