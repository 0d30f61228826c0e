export { default as MaskView } from '@react-native-masked-view/masked-view'
