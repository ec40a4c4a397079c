// All icons except CloseIcon. Servers refer to them by these names: see iconNamed.
export * from './generatedSvgIcons'
export * from './handDrawn/biomarkers'
export * from './handDrawn/CloseSymbol'
export * from './handDrawn/controls'
export * from './handDrawn/marks'
export * from './handDrawn/profile'
export * from './handDrawn/SpinnerIcon'
