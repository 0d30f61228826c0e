import { chicken } from './departments/chicken'
import { coldCuts } from './departments/coldCuts'
import { combos } from './departments/combos'
import { eggs } from './departments/eggs'
import { mutton } from './departments/mutton'
import { pantry } from './departments/pantry'
import { readyToCook } from './departments/readyToCook'
import { seafood } from './departments/seafood'
import type { Department, Shelf } from './types'

export type Category = {
  id: number
  parentId: number
  name: string
  shelf: Shelf
  department: Department
  children: Category[]
}

/** A category's number begins with that of its parent: 10, then 101, then 1011. */
const childId = (parentId: number, index: number) => parentId * 10 + index + 1

const departments = [chicken, seafood, mutton, readyToCook, coldCuts, eggs, pantry, combos]

export const categories: Category[] = departments.map((department, top) => {
  const id = (top + 1) * 10
  const shelves = department.shelves.map((shelf, index): Category => {
    const shelfId = childId(id, index)
    const inner = Object.keys(shelf.inner).map((name, position): Category => ({
      id: childId(shelfId, position),
      parentId: shelfId,
      name,
      shelf,
      department,
      children: [],
    }))
    return { id: shelfId, parentId: id, name: shelf.name, shelf, department, children: inner }
  })
  return {
    id,
    parentId: 0,
    name: department.name,
    shelf: department.shelves[0]!,
    department,
    children: shelves,
  }
})

const withInner = (category: Category): Category[] => [category, ...category.children.flatMap(withInner)]

export const categoryById = new Map(categories.flatMap(withInner).map((category) => [category.id, category]))
