import { resolveToken, tables, type TokenTextStyle, type TokenViewStyle } from './tokens'

const plainForBoxes = [
  'flex',
  'flexGrow',
  'flexShrink',
  'flexBasis',
  'flexDirection',
  'flexWrap',
  'alignItems',
  'alignSelf',
  'justifyContent',
  'position',
  'overflow',
  'opacity',
  'aspectRatio',
  'borderWidth',
  'borderTopWidth',
  'borderBottomWidth',
  'borderStyle',
] as const

const plainForTexts = [
  'fontWeight',
  'fontStyle',
  'letterSpacing',
  'textAlign',
  'textDecorationLine',
  'textDecorationStyle',
  'textTransform',
] as const

const styleProperties = new Set<string>([...Object.keys(tables), ...plainForBoxes, ...plainForTexts])

type BoxProperty = keyof typeof tables | (typeof plainForBoxes)[number]
type TextProperty = BoxProperty | (typeof plainForTexts)[number]

/** Style values given as properties of their own, "$" names among them. */
export type BoxStyleProps = Pick<TokenViewStyle, BoxProperty & keyof TokenViewStyle>
export type TextStyleProps = Pick<TokenTextStyle, TextProperty & keyof TokenTextStyle>

/** Takes the style values out of a component's properties. Without any, `style` is undefined. */
export function splitStyleProps<Props extends object>(props: Props) {
  let style: Record<string, unknown> | undefined
  const rest: Record<string, unknown> = {}
  for (const [name, value] of Object.entries(props)) {
    if (!styleProperties.has(name)) rest[name] = value
    else if (value !== undefined) (style ??= {})[name] = resolveToken(name, value)
  }
  return { style, rest: rest as Omit<Props, keyof TextStyleProps> }
}
