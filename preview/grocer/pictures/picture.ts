import type { ServerResponse } from 'node:http'
import { categoryById } from '../catalogue/categories'
import { banner } from './banner'
import { drawings, type Drawing } from './drawings'
import { cutout, emblem, photo } from './photo'
import { signs, type Sign } from './signs'

export const pictureUrl = (drawing: Drawing, variant: string) =>
  `/grocer/-/pictures/${drawing}/${variant}.svg`
/** The food without anything around it. */
export const cutoutUrl = (drawing: Drawing, variant: string) => pictureUrl(drawing, `cutout-${variant}`)
export const bannerUrl = (categoryId: number) => `/grocer/-/pictures/banner/${categoryId}.svg`
export const signUrl = (sign: Sign) => `/grocer/-/pictures/sign/${sign}.svg`

function draw(name: string, variant: string) {
  if (name === 'sign') return signs[variant as Sign]
  if (name === 'banner') return banner(categoryById.get(Number(variant))!.department)
  if (!(name in drawings)) return
  const [kind] = variant.split('-')
  const paint = kind === 'category' ? emblem : kind === 'cutout' ? cutout : photo
  return paint(name as Drawing, variant)
}

/** Answers a request for a picture, if it is one. */
export function sendPicture(response: ServerResponse, path: string) {
  const [, name = '', variant = ''] = /^\/pictures\/(\w+)\/([\w-]+)\.svg$/.exec(path) ?? []
  const picture = draw(name, variant)
  if (!picture) return false
  response
    .writeHead(200, { 'content-type': 'image/svg+xml', 'cache-control': 'public, max-age=3600' })
    .end(picture)
  return true
}
