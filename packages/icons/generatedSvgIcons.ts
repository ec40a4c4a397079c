// Nearly all of them pass every property on to their Svg element: see openIcon.
export * from './openIcons/badges'
export * from './openIcons/biomarkers'
export * from './openIcons/brand'
export * from './openIcons/chat'
export * from './openIcons/controls'
export * from './openIcons/illustrations'
export * from './openIcons/meter'
