// A web view needs its native module. In its place stands a view that a test sends messages through.
jest.mock('react-native-webview', () => ({ __esModule: true, default: 'WebView' }))
