export * from './handDrawn/CloseIcon'
export * from './handDrawnIcons'
