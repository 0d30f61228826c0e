export { Pressable as PressableFrame } from 'react-native'
