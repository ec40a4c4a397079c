// The native modules of React Native, Expo and the libraries, with no more than the tests need: an error names what is
// missing.
{
  // The elements are taken from phone once, here, and phone.metrics is read further down, so
  // screen.js has to run before this.
  const { addTimer, answering, elements, fail, guard, tell } = phone
  const { link, manifest, platform } = settings

  const nothing = () => {}
  const gives = value => () => value
  // Each call gives the same object again, so a change that the app makes to it would show in
  // later answers.
  const resolves = value => async () => value
  // Puts one value under several names: named('a b', 1) gives { a: 1, b: 1 }. An object given as
  // the value is shared by them.
  const named = (names, value) => Object.fromEntries(names.split(' ').map(name => [name, value]))

  // Accepts any listener without keeping it. Events that the test sends go through phone.emit
  // instead.
  const emitter = { addListener: gives({ remove: nothing }), removeListeners: nothing }
  class Emitter {}
  Object.assign(Emitter.prototype, emitter)

  // The callbacks of requests by id. None is ever removed, since the size of the map serves as the
  // next id: 0, 1, 2. Removing one would give an id out twice.
  const waiting = new Map()
  phone.answer = (id, answer) => waiting.get(id)(answer)
  class NativeRequest {
    constructor(response) {
      this.response = response
    }
    /**
     * Tells the test about the request and stays pending until phone.answer is called with its id.
     * An answer with an error rejects.
     */
    start(url, { method, headers }, body) {
      const id = waiting.size
      // A typed array would become an object with numbered keys in JSON, so the bytes are copied
      // to a plain array.
      tell({ request: { id, url, method, headers, body: body && [...body] } })
      return new Promise((resolve, reject) => {
        // The callback stays in the map. An answer that still comes after this finds a settled
        // promise and changes nothing there.
        this.cancel = () => reject(new Error('The request was canceled'))
        waiting.set(id, answer => {
          // Stored before the promise settles, because the getters of NativeResponse read it as
          // soon as the app goes on.
          this.response.answer = answer
          if (answer.error) reject(new Error(answer.error))
          else resolve()
        })
      })
    }
  }
  class NativeResponse extends Emitter {
    get status() {
      return this.answer.status
    }
    get _rawHeaders() {
      return this.answer.headers
    }
    async text() {
      return this.answer.text
    }
  }

  /** Can't play any video. */
  class VideoPlayer extends Emitter {
    status = 'error'
  }
  Object.assign(VideoPlayer.prototype, named('replace replaceAsync release', nothing))

  class FileSystemDirectory {
    validatePath() {}
  }

  /** Doesn't encrypt anything. */
  class EncryptionKey {
    static generate = async () => new EncryptionKey()
    /**
     * Takes no notice of the key it is given. That does no harm, since encryptAsync and
     * decryptAsync don't look at the key either.
     */
    static import = EncryptionKey.generate
    encoded = resolves('key')
  }
  class SealedData {
    static fromCombined = bytes => new SealedData(bytes)
    /**
     * Nothing is put before or after the bytes, so both extra sizes are 0 and the combined size is
     * that of the content.
     */
    ivSize = 0
    tagSize = 0
    constructor(bytes) {
      this.bytes = bytes
      this.combinedSize = bytes.length
    }
    /**
     * Gives Base64 text: the bytes 104 and 105 become "aGk=".
     */
    combined = async () => btoa(String.fromCharCode(...this.bytes))
  }
  const aes = {
    EncryptionKey,
    SealedData,
    encryptAsync: async bytes => new SealedData(bytes),
    decryptAsync: async ({ bytes }) => bytes,
  }

  // Both stores live in memory and last as long as the engine. The first one is for
  // ExpoSecureStore, the second one for RNCAsyncStorage.
  const secrets = new Map()
  const stored = new Map()
  // Does the work for each item at once, but calls back from a timer, as a real module answers
  // later. With nothing stored, multiGet(['a']) calls back with null for the error and [['a',
  // null]].
  const storage = work => (given, callback) => {
    const result = given.map(work)
    addTimer(() => callback(null, result))
  }

  /** Braze, which shows a message above everything else once the app has initialized it. */
  const marketing = {
    initialize: () => {
      // phone.look adds this to the names on the screen, so the test sees it like any other text.
      phone.message = 'A message of the programme'
    },
    ...named('changeUser logCustomEvent', nothing),
  }

  // Nothing moves.
  const animated = {
    ...named(
      'startOperationBatch finishOperationBatch createAnimatedNode dropAnimatedNode connectAnimatedNodes ' +
        'disconnectAnimatedNodes connectAnimatedNodeToView disconnectAnimatedNodeFromView setAnimatedNodeValue ' +
        'startListeningToAnimatedNodeValue stopListeningToAnimatedNodeValue addAnimatedEventToView ' +
        'removeAnimatedEventFromView restoreDefaultValues stopAnimation',
      nothing,
    ),
    getValue: (_tag, callback) => callback(0),
    // Jumps to the end: an animation to 1 reports { finished: true, value: 1 } from a timer.
    // Without that report, whatever the app does after an animation would never happen.
    startAnimatingNode: (_id, _tag, { toValue }, onEnd) =>
      addTimer(() => onEnd({ finished: true, value: toValue })),
  }
  // Stands under two module names below, so it has the methods of both. Motion is reduced, and no
  // screen reader is on.
  const accessibility = {
    ...named('announceForAccessibility announceForAccessibilityWithOptions', nothing),
    ...named('isReduceMotionEnabled getCurrentReduceMotionState', callback => callback(true)),
    ...named('isTouchExplorationEnabled getCurrentVoiceOverState', callback => callback(false)),
  }
  // The link that the app is opened with. One that comes while it runs goes through
  // phone.openLink.
  const links = { getInitialURL: resolves(link) }
  // Has the same width and height as the frame in screen.js; change them together.
  const window = { width: 390, height: 844, scale: 2, fontScale: 1 }

  // Only modules whose members are all functions belong here: answering gives a function that
  // throws for any unknown name, and the app would take that for a value that is there. An empty
  // object means that the module exists, but that calling anything beyond the emitter's methods
  // fails.
  const functions = {
    ...named(
      'DeviceEventManager ExpoNotificationsHandlerModule FileReaderModule ImageLoader KeyboardObserver',
      {},
    ),
    ...named('AccessibilityInfo AccessibilityManager', accessibility),
    AppState: {
      getConstants: gives({ initialAppState: 'active' }),
      getCurrentAppState: callback => callback({ app_state: 'active' }),
    },
    Appearance: { getColorScheme: gives('light'), setColorScheme: nothing },
    BlobModule: { getConstants: gives({}), ...named('createFromParts addNetworkingHandler', nothing) },
    // Without a key the app must not even load it: on Android that begins to start it.
    ...(manifest.extra.BRAZE_API_KEY_ANDROID && { BrazeReactBridge: marketing }),
    CookieManager: { clearAll: resolves(true) },
    BlePlx: { createClient: nothing, state: resolves('PoweredOn') },
    DeviceInfo: {
      getConstants: gives({
        Dimensions: named('window screen windowPhysicalPixels screenPhysicalPixels', window),
      }),
    },
    ExpoCryptoAES: aes,
    ExpoSecureStore: {
      getValueWithKeyAsync: async key => secrets.get(key) ?? null,
      // The value comes before the key in this call, unlike in the Map.
      setValueWithKeyAsync: async (value, key) => void secrets.set(key, value),
      deleteValueWithKeyAsync: async key => void secrets.delete(key),
    },
    ExpoBadgeModule: { setBadgeCountAsync: resolves(true) },
    ExpoFetchModule: { NativeRequest, NativeResponse },
    ExpoLocation: { hasServicesEnabledAsync: resolves(true) },
    ExpoLocalization: { getLocales: gives([{ languageTag: 'en-US' }]) },
    ExpoNotificationChannelManager: { setNotificationChannelAsync: resolves(null) },
    ExpoNotificationPermissionsModule: named(
      'getPermissionsAsync requestPermissionsAsync',
      resolves({ status: 'granted' }),
    ),
    ExpoNotificationsEmitter: { getLastNotificationResponse: gives(null) },
    ExpoPushTokenManager: { getDevicePushTokenAsync: resolves('token') },
    ExpoVideo: { VideoPlayer },
    FileSystem: { FileSystemDirectory },
    I18nManager: { getConstants: gives({}) },
    ...named('IntentAndroid LinkingManager', links),
    ...named('NativeAnimatedModule NativeAnimatedTurboModule', animated),
    NativeDOMCxx: { ...elements, linkRootNode: nothing },
    NativeIdleCallbacksCxx: { requestIdleCallback: addTimer },
    NativeMicrotasksCxx: { queueMicrotask: callback => void Promise.resolve().then(() => guard(callback)) },
    PlatformConstants: { getConstants: gives({ reactNativeVersion: { major: 0, minor: 0, patch: 0 } }) },
    RNCAsyncStorage: {
      multiGet: storage(key => [key, stored.get(key) ?? null]),
      multiSet: storage(([key, value]) => stored.set(key, value)),
      multiRemove: storage(key => stored.delete(key)),
    },
    RNCNetInfo: {
      configure: nothing,
      getCurrentState: resolves({ isConnected: true, isInternetReachable: true }),
    },
    RNCSafeAreaContext: { getConstants: gives({ initialWindowMetrics: phone.metrics }) },
    RNCWebViewModule: {},
    // Builds for Android don't have it.
    ...(platform === 'ios' && { RNKeychainManager: { setSharedWebCredentialsForServer: resolves(true) } }),
    RNPermissions: {
      check: resolves('granted'),
      // Gives an object with an entry for each permission: ['a', 'b'] becomes { a: 'granted', b:
      // 'granted' }.
      checkMultiple: async permissions => named(permissions.join(' '), 'granted'),
    },
    // The crash reporter. What it would send is dropped.
    RNSentry: {
      ...named('addBreadcrumb clearBreadcrumbs enableNativeFramesTracking setContext setUser', nothing),
      ...named(
        'captureEnvelope fetchModules fetchNativeAppStart fetchNativeDeviceContexts fetchNativeFrames ' +
          'fetchNativeRelease fetchNativeSdkInfo initNativeSdk popTimeToDisplayFor',
        resolves(null),
      ),
    },
    SourceCode: { getConstants: gives({ scriptURL: 'file://phone.bundle' }) },
    StatusBarManager: { getConstants: gives({}), setStyle: nothing },
  }
  // The emitter's methods are spread first, so a module's own members replace them where names are
  // equal.
  const modules = {
    ...Object.fromEntries(
      Object.entries(functions).map(([name, members]) => [name, answering(name, { ...emitter, ...members })]),
    ),
    // These have values, of which any may be missing.
    ExpoApplication: {
      nativeApplicationVersion: manifest.version,
      getIosIdForVendorAsync: resolves('phone'),
    },
    ExpoCrypto: {},
    ExpoDevice: {},
    ExpoUpdates: emitter,
    RNDeviceInfo: emitter,
    ExponentConstants: { manifest: platform === 'android' ? JSON.stringify(manifest) : manifest },
    // Without an answer, each flag has React Native's own value.
    NativeReactNativeFeatureFlagsCxx: new Proxy({}, { get: gives(nothing) }),
    // The app asks for these, but does without them.
    ...named(
      'EXDevLauncher ExpoGo FrameRateLogger KMRNDeviceManager KMRNEventEmitter LinkModule NativeModulesProxy ' +
        'ModalManager NativePerformanceCxx NativeUnimoduleProxy PlatformLocalStorage RNC_AsyncSQLiteDBStorage RNSModule ' +
        'SoundManager',
      null,
    ),
  }
  globalThis.nativeModuleProxy = new Proxy(modules, {
    get: (_modules, name) => {
      // Asks whether the name is listed, not whether it has a value, so the modules listed as null
      // pass without an error.
      if (!(name in modules) && typeof name === 'string')
        fail(new Error(`e2e/phone/native has no module ${name} yet`))
      // An unknown module is reported but still comes back as undefined, so the app runs on while
      // the test learns the name.
      return modules[name]
    },
  })
  // All four base classes are the one Emitter, and the modules come from the same proxy, so a
  // missing Expo module is reported, too.
  globalThis.expo = {
    ...named('EventEmitter NativeModule SharedObject SharedRef', Emitter),
    modules: nativeModuleProxy,
    getViewConfig: gives({ validAttributes: {}, directEventTypes: {} }),
  }
  // Makes React Native register its callable modules through the function below instead of a
  // bridge, so it has to be set before the app's code runs.
  globalThis.RN$Bridgeless = true
  const callable = {}
  globalThis.RN$registerCallableModule = (name, getModule) => {
    // Keeps the function that gives the module and calls it only when an event is sent.
    callable[name] = getModule
  }
  // Works only once the app has registered its emitter; before that the call throws. The keyboard
  // in screen.js sends its events this way, too.
  phone.emit = (name, event) => callable.RCTDeviceEventEmitter().emit(name, event)
  phone.openLink = url => phone.emit('url', { url })
}
