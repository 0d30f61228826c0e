import { Pressable } from 'react-native'
import { Search } from '@/components/icons/icons'
import { PlaceHolder } from '@/components/search-placeholder/PlaceHolder'
import { tokenStyles } from '@/components/tokens/tokens'
import { CommonConstants } from '@/core/utils/CommonConstants'

type Props = { searchPlaceHolderArray: string[]; onPress: () => void }

/** Looks like a search field, and leads to the page that has one. */
export const SearchBar = ({ searchPlaceHolderArray, onPress }: Props) => (
  <Pressable
    testID="searchBar"
    role="button"
    accessibilityLabel="Search"
    style={styles.bar}
    onPress={onPress}
  >
    <Search />
    <PlaceHolder placeHolderArray={searchPlaceHolderArray} />
  </Pressable>
)

const styles = tokenStyles({
  bar: {
    height: CommonConstants.SEARCHBAR_HEIGHT,
    justifyContent: 'center',
    marginHorizontal: '$4',
    paddingHorizontal: '$4',
    borderWidth: 1,
    borderColor: '$grey4',
    borderRadius: 14,
    backgroundColor: '$white',
    boxShadow: '0 1px 1px rgba(0, 0, 0, 0.25)',
  },
})
