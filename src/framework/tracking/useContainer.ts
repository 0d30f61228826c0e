import { ContainerAnalyticsObject, type NodeDescription } from './objects/BaseContainerAnalytics'
import { useNode, withNode } from './trackedNode'

/** Wraps every view that calls `useContainer`. */
export const withFrameworkContainer = withNode(ContainerAnalyticsObject)

export const useContainer = (description: NodeDescription) => ({
  containerAnalytics: useNode(ContainerAnalyticsObject, description),
})
