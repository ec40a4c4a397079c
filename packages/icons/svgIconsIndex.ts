// All icons except CloseIcon. Servers refer to them by these names: see iconNamed.
export * from './generatedSvgIcons'
export * from './handDrawnIcons'
