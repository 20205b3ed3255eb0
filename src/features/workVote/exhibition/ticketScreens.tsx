import { StyleSheet, View } from 'react-native';
import { commonStyles } from '@/components/styles';
import { Screen, Text } from '@/components/uiKit';

/** Tickets are not sold in the app. The host knows these two routes all the same. */
abstract class TicketScreen extends Screen<'ChoiceTicket' | 'TicketOredrDetail'> {
  override renderBody() {
    return (
      <View style={[commonStyles.center, styles.box]}>
        <Text>Learn More</Text>
      </View>
    );
  }
}

export class ChoiceTicketScreen extends TicketScreen {
  override getHeaderProps() {
    return { title: '选择门票', back: true };
  }
}

export class TicketOredrDetailScreen extends TicketScreen {
  override getHeaderProps() {
    return { title: '订单详情', back: true };
  }
}

const styles = StyleSheet.create({
  box: { width: 100, height: 100, backgroundColor: 'magenta' },
});
