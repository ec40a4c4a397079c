import { TagContent } from './TagContent'
import { TagWrap } from './TagWrap'

export interface StaticTagProps {
  text: string
}

/** A tag that is only read. */
export const StaticTag = ({ text }: StaticTagProps) => (
  <TagWrap backgroundColor="gray100">
    <TagContent color="gray900" text={text} />
  </TagWrap>
)
