import { useEffect, useState } from 'react'
import { Image } from 'react-native'
import { notify } from '@/core/reporting/notify'

/** The size of the picture at an address. Until it is known, that of the address before. */
export function useImageDimensions(url: string | undefined) {
  const [imageData, setImageData] = useState({ url: '', width: 0, height: 0 })

  useEffect(() => {
    if (!url) return
    let isCurrent = true
    Image.getSize(url, (width, height) => isCurrent && setImageData({ url, width, height }), notify)
    return () => {
      isCurrent = false
    }
  }, [url])

  return { imageData }
}
