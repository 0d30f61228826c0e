// The device's storage keeps its values in memory during tests, but looks for its native module all the same.
jest.mock('react-native-nitro-modules', () => ({ NitroModules: {} }))
