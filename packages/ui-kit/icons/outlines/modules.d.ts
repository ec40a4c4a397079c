// The two sets have types only for their whole index, which would bring thousands of drawings.
declare module '@tabler/icons-react/dist/esm/icons/*' {
  import { type Outline } from '@zelto/ui-kit/icons/outlineShapes'

  export const __iconNode: Outline
}
declare module 'lucide/dist/esm/icons/*' {
  import { type Outline } from '@zelto/ui-kit/icons/outlineShapes'

  const outline: Outline
  export default outline
}
