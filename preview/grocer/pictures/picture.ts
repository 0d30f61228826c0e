/*
 * Builds the addresses of pictures and answers requests for them. sendPicture splits a path into
 * kind, name and variant, draw finds the painter for the name, and for an animation animate wraps
 * the result's size and address in JSON. The address helpers and draw must agree on names, and the
 * names draw tests first, such as sign or scene, take precedence over a drawing called the same.
 * Addresses start with /grocer/-, but sendPicture expects a path from /pictures or /animations
 * onwards, so its caller has to take that prefix off.
 */
import type { ServerResponse } from 'node:http'
import { categoryById } from '../catalogue/categories'
import { animation } from './animation'
import { backdrop, type Backdrop } from './backdrop'
import { banner, cloth, promotion, signpost } from './banner'
import { drawings, type Drawing } from './drawings'
import { cutout, emblem, photo } from './photo'
import { scene, type Scene } from './scenes'
import { type Poster, posters } from './posters'
import { signs, type Sign } from './signs'

/**
 * Both parts must fit the pattern in sendPicture: word characters for the drawing, and also dashes
 * for the variant.
 */
export const pictureUrl = (drawing: Drawing, variant: string) =>
  `/grocer/-/pictures/${drawing}/${variant}.svg`
/** The food without anything around it. */
export const cutoutUrl = (drawing: Drawing, variant: string) => pictureUrl(drawing, `cutout-${variant}`)
/**
 * The id is a category's, but draw paints its department, so categories of one department get the
 * same banner at different addresses.
 */
export const bannerUrl = (categoryId: number) => `/grocer/-/pictures/banner/${categoryId}.svg`
export const promotionUrl = (categoryId: number) => `/grocer/-/pictures/promotion/${categoryId}.svg`
/** What stands behind a masthead's medium. */
export const backdropUrl = (name: Backdrop) => `/grocer/-/pictures/backdrop/${name}.svg`
/** What lies behind the head of a product's page. */
export const clothUrl = (departmentId: number) => `/grocer/-/pictures/cloth/${departmentId}.svg`
export const signUrl = (sign: Sign) => `/grocer/-/pictures/sign/${sign}.svg`
export const sceneUrl = (scene: Scene) => `/grocer/-/pictures/scene/${scene}.svg`
/** A picture that moves, as a Lottie animation. */
export const animationUrl = (picture: string) =>
  picture.replace('/pictures/', '/animations/').replace('.svg', '.json')

export const posterUrl = (poster: Poster) => `/grocer/-/pictures/poster/${poster}.svg`

/**
 * Gives undefined for a name or a sign it doesn't know, which sendPicture takes as not being a
 * picture.
 */
function draw(name: string, variant: string) {
  if (name === 'sign') return signs[variant as Sign]
  if (name === 'scene') return scene(variant)
  if (name === 'backdrop') return backdrop(variant as Backdrop)
  if (name === 'poster') return posters[variant as Poster]
  if (name === 'banner') return banner(categoryById.get(Number(variant))!.department)
  if (name === 'promotion') return promotion(categoryById.get(Number(variant))!.department)
  if (name === 'signpost') return signpost(categoryById.get(Number(variant))!)
  if (name === 'cloth') return cloth(categoryById.get(Number(variant))!.department)
  if (!(name in drawings)) return
  // The part before the first dash picks the painter: cutout-2 gives a cutout, while a variant
  // starting with neither known word gives a photo. The whole variant is still passed on, since it
  // also feeds the random source and the suffixes.
  const [kind] = variant.split('-')
  const paint = kind === 'category' ? emblem : kind === 'cutout' ? cutout : photo
  return paint(name as Drawing, variant)
}

/** In a scene only the thing moves, anywhere else the whole picture does. */
function animate(name: string, variant: string, picture: string) {
  // The size is read back from the SVG's opening tag, so that tag must have a whole width directly
  // followed by a height.
  const [, width, height] = /width="(\d+)" height="(\d+)"/.exec(picture)!
  const address = `/grocer/-/pictures/${name}/${variant}`
  // Layers carry addresses and not markup, so the still pictures must be served under these same
  // paths.
  const layers =
    name === 'scene'
      ? [{ picture: `${address}-place.svg` }, { picture: `${address}-thing.svg`, isMoving: true }]
      : [{ picture: `${address}.svg`, isMoving: true }]
  return JSON.stringify(animation(Number(width), Number(height), layers))
}

const types = { pictures: 'image/svg+xml', animations: 'application/json' }

/** Answers a request for a picture or an animation, if it is one. */
export function sendPicture(response: ServerResponse, path: string) {
  // The folder decides the format, not the extension. A path that doesn't match leaves the name
  // empty, and draw then finds nothing.
  const [, kind, name = '', variant = ''] =
    /^\/(pictures|animations)\/(\w+)\/([\w-]+)\.(?:svg|json)$/.exec(path) ?? []
  const picture = draw(name, variant)
  // The response is still untouched here, so the caller can answer in another way.
  if (!picture) return false
  response
    .writeHead(200, {
      'content-type': types[kind as keyof typeof types],
      'cache-control': 'public, max-age=3600',
    })
    .end(kind === 'animations' ? animate(name, variant, picture) : picture)
  return true
}
