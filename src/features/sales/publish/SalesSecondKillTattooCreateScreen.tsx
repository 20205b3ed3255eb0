/*
 * Publishes or edits a flash sale, where size and price are picked from fixed rows and the places
 * are capped while typing. Each pick is kept as a text and a code, and both are sent.
 */
import { createKillTattoo, editKillTattoo } from '@/app/api/specialOffers';
import { SpecialType } from '@/app/records/specialTattoo';
import { FIRST_ALERT_SPECIAL_TATTOO_KILL } from '@/app/storage/keys';
import type { Uploaded } from '@/components/listing/ListingForm';
import { cappedPlaces, SECKILL_PRICES, SECKILL_SIZES, seckillRefusal, type Draft } from './draftRules';
import { OfferForm, type FormState } from './OfferForm';

/** A limited number of places for a small design, at a fixed size and price. */
export class SalesSecondKillTattooCreateScreen extends OfferForm {
  protected override readonly specialType = SpecialType.flashSale;
  protected override readonly rulesKey = FIRST_ALERT_SPECIAL_TATTOO_KILL;

  override getInitState(): FormState {
    // Each pair is the first choice of its row. seckillRefusal checks neither size nor price, so a
    // new form needs them set from the start.
    return { ...super.getInitState(), sizeType: '1', size: '3*3', priceType: '1', price: '1' };
  }

  override refusal(draft: Draft) {
    return seckillRefusal(draft);
  }

  override send(uploaded: Uploaded) {
    const { stock, sizeType, priceType } = this.state;
    // commonFields already holds the texts; the codes are added here, such as sizeType 4 beside
    // 10*10.
    const draft = { ...this.commonFields(uploaded), stock, sizeType, priceType };
    return this.save(draft, createKillTattoo, editKillTattoo);
  }

  override renderFields() {
    return (
      <>
        {this.renderPictures('小图相关展示图')}
        {this.renderText('title', '秒杀名称', '如:3*3精致黑灰小图')}
        {this.renderText('stock', '秒杀名额', '限1~30个', {
          keyboardType: 'numeric',
          // Takes the place of the handler that renderText sets, so a typed 45 is stored and shown
          // as 30.
          onChangeText: (typed) => this.setState({ stock: cappedPlaces(typed) }),
        })}
        {this.renderText('content', '秒杀说明', '请填写秒杀说明')}
        {this.renderColors()}
        {this.renderChoice('size', '图案尺寸', SECKILL_SIZES, '(单位：cm)')}
        {this.renderChoice('price', '秒杀价格', SECKILL_PRICES)}
      </>
    );
  }
}
