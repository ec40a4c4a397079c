// Keeps the tree that React draws, and does what a person does with it. Each element is as large as the window.
{
  const { addTimer, answering, fail, guard } = phone
  const frame = { x: 0, y: 0, width: 390, height: 844 }
  const keyboard = { screenX: 0, screenY: 500, width: 390, height: 344 }
  const insets = { top: 0, right: 0, bottom: 0, left: 0 }
  phone.metrics = { insets, frame }

  const roots = new Map()
  let onEvent
  const dispatch = ({ tag, instance }, name, payload) =>
    guard(() => onEvent(instance, name, { target: tag, ...payload }))

  // React makes a new version of an element for each change. What stays the same is in its "family".
  const make = (family, props, children) => ({ family, props, children })
  /** On Android, a text in place of a number ends the app. */
  const check = (name, props) => {
    for (const [property, value] of Object.entries(props ?? {})) {
      const wanted = settings.nativeProperties[name]?.[property]
      const given = Array.isArray(value) ? 'array' : typeof value
      if (wanted && value != null && given !== wanted)
        fail(`${name} takes "${property}" as ${wanted}, but gets ${JSON.stringify(value)}`)
    }
  }
  const changed = (name, props, changes) => {
    check(name, changes)
    return Object.fromEntries(Object.entries({ ...props, ...changes }).filter(([, value]) => value !== null))
  }
  const keeping =
    /^(accessible|accessibilityElementsHidden|elevation|nativeID|removeClippedSubviews|shadowColor|transform|on(?!Layout)[A-Z].*)$/
  /** Otherwise React Native makes no view of it, or puts what is in it beside it (`formsView` in ViewShadowNode.cpp). */
  const isKept = ({ props, children }) =>
    props.collapsable === false ||
    Object.keys(props).some(name => keeping.test(name) && props[name]) ||
    (props.opacity ?? 1) !== 1 ||
    (props.zIndex !== undefined && props.position !== 'static') ||
    (props.overflow ?? 'visible') !== 'visible' ||
    (props.importantForAccessibility ?? 'auto') !== 'auto' ||
    ['none', 'box-only'].includes(props.pointerEvents) ||
    props.display === 'none' ||
    (!children.length && !!(props.backgroundColor || props.testID))
  const checkView = each => {
    const { family, props, children } = each
    const isCover =
      !children.length && props.top === 0 && props.bottom === 0 && props.pointerEvents !== 'box-none'
    const isNamedPicture = props.role === 'img' && props.accessibilityLabel
    if (
      family.name === 'RCTView' &&
      (props.accessibilityLiveRegion || isNamedPicture || isCover) &&
      !isKept(each)
    )
      fail(`React Native leaves out a view without collapsable={false}: ${JSON.stringify(props)}`)
  }
  const mount = each => {
    const { family, props, children } = each
    checkView(each)
    if (!family.isMounted) {
      family.isMounted = true
      if (family.name === 'RNCSafeAreaProvider')
        addTimer(() => dispatch(family, 'topInsetsChange', phone.metrics))
      if (props.onLayout) addTimer(() => dispatch(family, 'topLayout', { layout: frame }))
    }
    children.forEach(mount)
  }

  const { x, y, width, height } = frame
  phone.elements = {
    measure: (_each, callback) => addTimer(() => callback(x, y, width, height, x, y)),
    measureLayout: (_each, _other, _onFail, onSuccess) => addTimer(() => onSuccess(x, y, width, height)),
    setNativeProps: () => {},
    getTextContent: each => textsIn(each).join(''),
    /** 4 if the other one comes later, else 2. */
    compareDocumentPosition: (each, other) => {
      const order = [...roots.values()].flat().flatMap(familiesIn)
      return order.indexOf(each.family) < order.indexOf(other.family) ? 4 : 2
    },
  }
  globalThis.nativeFabricUIManager = answering('nativeFabricUIManager', {
    ...phone.elements,
    registerEventHandler: handler => void (onEvent = handler),
    unstable_getCurrentEventPriority: () => {},
    dispatchCommand: () => {},
    sendAccessibilityEvent: () => {},
    createNode: (tag, name, _root, props, instance) =>
      make({ tag, name, instance }, changed(name, {}, props), []),
    cloneNode: ({ family, props, children }) => make(family, props, [...children]),
    cloneNodeWithNewChildren: ({ family, props }) => make(family, props, []),
    cloneNodeWithNewProps: ({ family, props, children }, changes) =>
      make(family, changed(family.name, props, changes), [...children]),
    cloneNodeWithNewChildrenAndProps: ({ family, props }, changes) =>
      make(family, changed(family.name, props, changes), []),
    appendChild: (parent, child) => {
      parent.children.push(child)
      return parent
    },
    createChildSet: () => [],
    appendChildToSet: (set, child) => void set.push(child),
    completeRoot: (root, set) => {
      roots.set(root, set)
      set.forEach(mount)
    },
  })

  const isHidden = props =>
    props.display === 'none' ||
    // A tab that isn't open.
    props.activityState === 0 ||
    // Covered; the first is for iOS.
    props.accessibilityElementsHidden ||
    props.importantForAccessibility === 'no-hide-descendants'
  /**
   * Nothing has a size here. So what stands above the keyboard is what one element around it makes room for. In a column
   * that scrolls it can't: its padding would make it higher, and so the padding, without end.
   */
  const makesRoom = ({ marginBottom, paddingBottom, automaticallyAdjustKeyboardInsets }, isInColumn) =>
    (!isInColumn && [marginBottom, paddingBottom].some(room => room >= keyboard.height)) ||
    (settings.platform === 'ios' && automaticallyAdjustKeyboardInsets === true)
  const isColumn = ({ family, props }) =>
    family.name === 'RCTScrollContentView' && props.flexDirection !== 'row'
  let isKeyboardOpen = false
  let window = 1
  /** Where a screen reader would stop. Of a stack of screens only the last one is on show. */
  const stopsIn = (each, rooms = 0, isInColumn = false) => {
    const { family, props, children } = each
    if (isHidden(props)) return []
    if (family.name === 'RCTModalHostView') return children.flatMap(child => stopsIn(child))
    const around = rooms + Number(makesRoom(props, isInColumn))
    if (props.accessible || /Text/.test(family.name)) return isKeyboardOpen && around !== 1 ? [] : [each]
    return (family.name === 'RNSScreenStack' ? children.slice(-1) : children).flatMap(child =>
      stopsIn(child, around, isInColumn || isColumn(each)),
    )
  }
  const stops = () => [...roots.values()].flat().flatMap(root => stopsIn(root))
  const familiesIn = ({ family, children }) => [family, ...children.flatMap(familiesIn)]
  const textsIn = ({ family, props, children }) =>
    family.name === 'RCTRawText' ? [props.text] : children.flatMap(textsIn)
  const nameOf = each => {
    const { accessibilityLabel, accessibilityLabelledBy: id } = each.props
    const label = id && stops().find(({ props }) => props.nativeID === id)
    return accessibilityLabel ?? textsIn(label ?? each).join(' ')
  }
  /** The last one, since a field comes after its label. */
  const find = name => stops().findLast(each => nameOf(each) === name).family

  const moveKeyboard = isOpen => {
    if (isOpen === isKeyboardOpen) return
    isKeyboardOpen = isOpen
    for (const time of settings.platform === 'ios' ? ['Will', 'Did'] : ['Did'])
      phone.emit(`keyboard${time}${isOpen ? 'Show' : 'Hide'}`, { endCoordinates: keyboard })
  }

  const openWindow = () => RN$AppRegistry.runApplication('main', { rootTag: window, initialProps: {} })

  Object.assign(phone, {
    openWindow,
    /** As Android does for larger letters. The old window goes before or after the new one has come. */
    renewWindow: order => {
      const old = window
      window += 10
      if (order === 'after') openWindow()
      RN$stopSurface(old)
      if (order === 'before') openWindow()
    },
    look: () => [...stops().map(nameOf), phone.message].filter(Boolean),
    press: name => {
      dispatch(find(name), 'topClick')
      moveKeyboard(false)
    },
    type: (name, text) => {
      dispatch(find(name), 'topChange', { text, eventCount: 1 })
      moveKeyboard(true)
    },
  })
}
