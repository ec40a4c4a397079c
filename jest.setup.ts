// Replaces native modules by mocks that keep their data in memory.
jest.mock('@react-native-async-storage/async-storage', () =>
  jest.requireActual('@react-native-async-storage/async-storage/jest/async-storage-mock'),
)
jest.mock('@react-native-community/netinfo', () =>
  jest.requireActual('@react-native-community/netinfo/jest/netinfo-mock'),
)
jest.mock(
  'react-native-safe-area-context',
  () => jest.requireActual('react-native-safe-area-context/jest/mock').default,
)
jest.mock('@preeternal/react-native-cookie-manager', () => ({ clearAll: async () => true }))
jest.mock('react-native-permissions', () => ({
  checkMultiple: jest.fn(),
  openSettings: jest.fn(),
  request: jest.fn(),
  requestMultiple: jest.fn(),
}))
jest.mock('react-native-device-info', () =>
  jest.requireActual('react-native-device-info/jest/react-native-device-info-mock'),
)
jest.mock('react-native-ble-plx', () => ({
  State: { PoweredOn: 'PoweredOn', Unknown: 'Unknown' },
  BleManager: class {
    async state() {
      return 'PoweredOn'
    }
    onStateChange() {
      return { remove: () => {} }
    }
  },
}))
jest.mock('react-native-keychain', () => ({
  requestSharedWebCredentials: jest.fn(async () => false),
  setSharedWebCredentials: jest.fn(async () => true),
}))
jest.mock('expo-updates', () => ({ updateId: null }))
jest.mock('expo-notifications', () => {
  const names = [
    'addNotificationReceivedListener',
    'addNotificationResponseReceivedListener',
    'addPushTokenListener',
    'getBadgeCountAsync',
    'getDevicePushTokenAsync',
    'getLastNotificationResponse',
    'getPermissionsAsync',
    'requestPermissionsAsync',
    'setBadgeCountAsync',
    'setNotificationChannelAsync',
    'setNotificationHandler',
    'unregisterForNotificationsAsync',
  ]
  return { AndroidImportance: { HIGH: 6 }, ...Object.fromEntries(names.map(name => [name, jest.fn()])) }
})
// Real lists render only the rows that fit into the window, and nothing has a size in tests. These render all rows.
jest.mock('@legendapp/list/react-native', () => {
  const { createElement, Fragment } = jest.requireActual('react')
  const { ScrollView } = jest.requireActual('react-native')
  return {
    LegendList: ({ data, ...list }: Record<string, any>) =>
      createElement(
        ScrollView,
        { onScroll: list.onScroll, refreshControl: list.refreshControl, testID: list.testID },
        list.ListHeaderComponent,
        ...data.map((item: unknown, index: number) =>
          createElement(Fragment, { key: list.keyExtractor(item) }, list.renderItem({ item, index })),
        ),
        !data.length && list.ListEmptyComponent,
        list.ListFooterComponent,
      ),
  }
})
jest.mock('@legendapp/list/section-list', () => {
  const { createElement } = jest.requireActual('react')
  const { LegendList } = jest.requireMock('@legendapp/list/react-native')
  return {
    SectionList: ({ sections, ...list }: Record<string, any>) =>
      createElement(LegendList, {
        ...list,
        data: sections.flatMap((section: Record<string, any>) => [
          { section },
          ...section.data.map((item: unknown, index: number) => ({ item, index, section })),
        ]),
        keyExtractor: ({ item, section }: Record<string, any>) =>
          item ? list.keyExtractor(item) : section.key,
        renderItem: ({ item }: Record<string, any>) =>
          item.item ? list.renderItem(item) : list.renderSectionHeader(item),
      }),
  }
})
// Tests run as on an iPhone, where tabs, radios and checkboxes are buttons. Here they keep the roles that they were given.
jest.mock('@zelto/platform/controlRole', () => ({ controlRole: (role: string) => role }))
// On a busy machine an answer may take seconds. Only a test that fails waits this long.
jest.mock('@testing-library/react-native', () => {
  const library = jest.requireActual('@testing-library/react-native')
  library.configure({ asyncUtilTimeout: 20_000 })
  return library
})
