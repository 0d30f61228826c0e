import { jsonIfParsable } from '@/core/utils/parsing'

/** What the host was told to show over its home page. */
export type BottomSheetModel = {
  usage?: string
  widgetData?: {
    media?: { url?: string }[]
    /** Markup, like the message. */
    title?: string
    message?: string
    ctaText?: string
  }
}

/** The Android host hands the model over as JSON text. */
export const readModel = (model: string | BottomSheetModel): BottomSheetModel | undefined =>
  typeof model === 'string' ? jsonIfParsable(model) : model

export type SheetProps = { model: BottomSheetModel; identifier?: string }
