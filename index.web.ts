import 'expo'
// The host must be connected before the pages load, and they before one of them is opened.
import './preview/browser/connect'
import '@/app/start'
import './preview/browser/run'
