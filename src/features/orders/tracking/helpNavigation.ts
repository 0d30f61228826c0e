import { within } from '@/core/utils/timing'
import { NavigationModule } from '@/shop/navigation/NavigationModule'
import { fetchModifyShipmentConfig } from './data/trackingServices'

/** Who needs help should not wait long for a detail. */
const PATIENCE = 4000

type HelpContext = {
  orderId?: string
  shipmentId?: string
  shipmentStatus?: string
  deliverySlot?: string
  shipmentType?: string
  isDelayed?: boolean
  slotShipmentConfig?: boolean
  newHelpGuideConfig?: boolean
}

/** Opens the host's help on a shipment. One that came in a slot may be changed there, if its service says so. */
export async function HelpNavigation(
  {
    orderId = '',
    shipmentId = '',
    shipmentStatus = '',
    deliverySlot = '',
    shipmentType = '',
    isDelayed = false,
    slotShipmentConfig = false,
    newHelpGuideConfig = false,
  }: HelpContext,
  isWanted = () => true,
) {
  const order = { orderParentId: orderId, orderShipmentId: shipmentId }
  const answer =
    slotShipmentConfig && !newHelpGuideConfig
      ? await within(PATIENCE, fetchModifyShipmentConfig(shipmentId))
      : undefined
  if (!isWanted()) return
  if (answer?.status !== 'success') return NavigationModule.navigateToHelp(order)

  NavigationModule.navigateToHelp({
    ...order,
    modifyShipmentConfig: answer.data.data?.modify_shipment_config?.is_modify_shipment_shown,
    shipmentStatus,
    deliverySlot,
    shipmentType,
    slaStatus: isDelayed ? 'delayed' : 'on-time',
  })
}
