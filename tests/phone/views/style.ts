import {
  Align,
  Display,
  Edge,
  FlexDirection,
  Gutter,
  Justify,
  type Node as YogaNode,
  Overflow,
  PositionType,
  Wrap,
} from 'yoga-layout/load'

type Setter = (node: YogaNode, value: any) => unknown

const capital = (word: string) => word.replace(/(?:^|-)(\w)/g, (_, letter) => letter.toUpperCase())

/** "space-between" is `SpaceBetween` to Yoga. */
function choice(choices: Record<string, string | number>, value: string) {
  const chosen = choices[value === 'nowrap' ? 'NoWrap' : capital(value)]
  if (typeof chosen !== 'number') throw new Error(`No such choice: ${value}`)
  return chosen
}

/** How each style that bears on layout is told to Yoga. */
export const setters: Record<string, Setter> = {
  width: (node, value) => node.setWidth(value),
  height: (node, value) => node.setHeight(value),
  minWidth: (node, value) => node.setMinWidth(value),
  minHeight: (node, value) => node.setMinHeight(value),
  maxWidth: (node, value) => node.setMaxWidth(value),
  maxHeight: (node, value) => node.setMaxHeight(value),
  aspectRatio: (node, value) => node.setAspectRatio(value),
  flex: (node, value) => node.setFlex(value),
  flexGrow: (node, value) => node.setFlexGrow(value),
  flexShrink: (node, value) => node.setFlexShrink(value),
  flexBasis: (node, value) => node.setFlexBasis(value),
  gap: (node, value) => node.setGap(Gutter.All, value),
  rowGap: (node, value) => node.setGap(Gutter.Row, value),
  columnGap: (node, value) => node.setGap(Gutter.Column, value),
  inset: (node, value) => node.setPosition(Edge.All, value),
  flexDirection: (node, value) => node.setFlexDirection(choice(FlexDirection, value)),
  flexWrap: (node, value) => node.setFlexWrap(choice(Wrap, value)),
  justifyContent: (node, value) => node.setJustifyContent(choice(Justify, value)),
  alignItems: (node, value) => node.setAlignItems(choice(Align, value)),
  alignSelf: (node, value) => node.setAlignSelf(choice(Align, value)),
  alignContent: (node, value) => node.setAlignContent(choice(Align, value)),
  position: (node, value) => node.setPositionType(choice(PositionType, value)),
  overflow: (node, value) => node.setOverflow(choice(Overflow, value)),
  display: (node, value) => node.setDisplay(choice(Display, value)),
}

const sides = ['left', 'top', 'right', 'bottom', 'start', 'end']

for (const side of sides) setters[side] = (node, value) => node.setPosition(choice(Edge, side), value)

for (const name of [...sides, 'horizontal', 'vertical', ''].map(capital)) {
  const edge = choice(Edge, name || 'all')
  setters[`margin${name}`] = (node, value) => node.setMargin(edge, value)
  setters[`padding${name}`] = (node, value) => node.setPadding(edge, value)
  setters[`border${name}Width`] = (node, value) => node.setBorder(edge, value)
}
