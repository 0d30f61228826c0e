import { Image } from 'expo-image'
import { Text, View } from 'react-native'
import { AddButton, NotifyButton } from './AddButton'
import type { BareCell } from './cells'
import { MemberPrices } from './MemberPrices'
import { styles } from './styles'

/** Looks like the shop's product card, and does nothing but add to the cart. */
export const Cell = ({ cell }: { cell: BareCell }) => (
  <View style={styles.row}>
    <View style={styles.card} testID="productCard">
      <View style={!!cell.stock && styles.grey}>
        <Image
          source={cell.picture}
          recyclingKey={cell.picture}
          contentFit="contain"
          style={styles.picture}
        />
      </View>
      {cell.stock ? (
        <View style={styles.band}>
          <Text style={styles.stock}>{cell.stock}</Text>
        </View>
      ) : null}
      <View style={styles.dots}>
        <View style={styles.dot} />
        <View style={[styles.dot, styles.otherDot]} />
      </View>
      <View style={styles.box}>
        <Text style={styles.name}>{cell.name}</Text>
        <Text style={styles.text}>{cell.text}</Text>
        <Text style={styles.weight}>{cell.weight}</Text>
        <View style={[styles.line, !cell.hint && styles.roomBelow]}>
          {cell.availabilityIcon ? (
            <Image
              source={cell.availabilityIcon}
              contentFit="contain"
              style={[styles.icon, cell.isIconWide && styles.wideIcon]}
            />
          ) : null}
          <Text style={styles.availability}>{cell.availability}</Text>
        </View>
        <View style={[styles.foot, !!cell.memberPrice && styles.roomAbove]}>
          {cell.memberPrice ? <MemberPrices cell={cell} /> : <Prices cell={cell} />}
          <View>
            {cell.stock ? <NotifyButton /> : <AddButton id={cell.id} />}
            {cell.hint ? <Text style={styles.hint}>{cell.hint}</Text> : null}
          </View>
        </View>
      </View>
      {cell.tag ? <Image source={cell.tag} contentFit="contain" style={styles.tag} /> : null}
    </View>
  </View>
)

const Prices = ({ cell: { price, struckPrice, percentage } }: { cell: BareCell }) => (
  <Text style={[styles.price, styles.lonePrice]}>
    {price}
    {struckPrice ? (
      <>
        {'  '}
        <Text style={styles.struck}>{struckPrice}</Text>
        {'  '}
        <Text style={styles.percentage}>{percentage}</Text>
      </>
    ) : null}
  </Text>
)
