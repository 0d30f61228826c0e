import { createMMKV } from 'react-native-mmkv'

/** Texts that stay on the device, under keys. */
export const store = createMMKV()
