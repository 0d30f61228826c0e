import { Picture } from '@/components/media/Picture'

type Props = { iconType?: string; iconUrl?: string; size: number }

/** The icon that a service sends along. Only pictures are drawn. */
export const WidgetIcon = ({ iconType, iconUrl, size }: Props) =>
  iconType === 'image' && iconUrl ? (
    <Picture source={iconUrl} contentFit="contain" style={{ width: size, height: size }} />
  ) : null
