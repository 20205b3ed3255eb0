/** The seed's notable records, for route examples and tests. No id is used by two kinds of record. */
export const ids = {
  users: {
    fan: '10001',
    /** Works in the owner's shop. */
    tattooist: '10002',
    owner: '10003',
    staff: '10004',
    official: '10005',
    customerService: '10006',
    /** A gold medallist with the guarantee, who owns another shop. The fan follows her. */
    master: '10007',
    /** An approved tattooist without a shop, whom no persona follows. */
    freelancer: '10008',
    /** A tattooist without real-name approval. */
    unapproved: '10009',
    /** A tattooist whose yearly review is due. */
    lapsed: '10010',
    foreign: '10011',
    otherFan: '10012',
    noPhone: '10013',
    banned: '10014',
    closed: '10015',
    /** On every persona's black list. */
    blocked: '10016',
  },
  /** The class and the apprentice post are the owner's. The fan's consultation has three offers, the other one none. */
  training: {
    class: 'admission-1',
    apprentice: 'admission-4',
    byFan: 'consultation-3',
    unanswered: 'consultation-2',
  },
  companies: { own: '2001', other: '2002', uncertified: '2006' },
  /** By the part that the owner's shop takes in each. */
  couponActivities: {
    enrolled: 'coupon-activity-1',
    open: 'coupon-activity-2',
    exited: 'coupon-activity-3',
    past: 'coupon-activity-4',
  },
  couponRegistrations: { own: 'registration-1' },
  examAttempts: { halfWrong: 'exam-attempt-1' },
  topics: { joined: '301', notJoined: '305', tattooistsOnly: '309' },
  interLocutions: { hot: '401', unanswered: '408' },
  feeds: {
    /** Nine pictures, tags, a mention, many likers and the full set of comments. */
    rich: 'feed-rich',
    longText: 'feed-long-text',
    textOnly: 'feed-text-only',
    onePicture: 'feed-one-picture',
    noComments: 'feed-no-comments',
    video: 'feed-video',
    wideVideo: 'feed-wide-video',
    circlePost: 'feed-circle-post',
    announcement: 'feed-announcement',
    consultation: 'feed-consultation',
    answer: 'feed-answer',
    work: 'feed-work',
    specialOffer: 'feed-special-offer',
    secondHand: 'feed-second-hand',
    byFan: 'feed-by-fan',
    byTattooist: 'feed-by-tattooist',
  },
  /** All the owner's. The fan holds a place of `bought`. */
  offers: {
    groupBuy: 'offer-6',
    oneOff: 'offer-5',
    seckill: 'offer-9',
    bought: 'offer-8',
    inReview: 'offer-16',
    rejected: 'offer-17',
    offShelf: 'offer-18',
  },
  /** What the fan bought from the owner's shop. */
  offerOrders: { paid: '7302000101', halfConfirmed: '7302000102', done: '7302000103' },
  /** All on the rich post. */
  comments: {
    sixReplies: 'comment-six-replies',
    withPictures: 'comment-with-pictures',
    byFan: 'comment-by-fan',
  },
  /** The owner's and the tattooist's. */
  employments: { recruitment: 'job-1', wish: 'wish-by-tattooist' },
  /** The first three by the form of their body. The comments of the last are flat. */
  articles: { page: 'article-1', html: 'article-2', blocks: 'article-3', asPost: 'article-4' },
  contest: {
    /** The tattooist has entered every group that is past its sign-up; the owner is a judge. */
    groups: {
      notStarted: 'group-geometry',
      signUp: 'group-oriental',
      upload: 'group-realism',
      submitted: 'group-neo',
      scoring: 'group-colour',
      voting: 'group-ink',
      ended: 'group-old-school',
    },
    entries: {
      /** Only its first step is saved. */
      begun: 'group-realism-entry-1',
      unscored: 'group-colour-entry-2',
      awarded: 'group-old-school-entry-1',
    },
    /** The tattooist is its captain, and the fan a member. */
    team: 'team-1',
  },
  /** The meetup has more than a page of comments. */
  exhibitions: { show: 'exhibition-1', meetup: 'exhibition-2' },
  products: { byTattooist: 'product-1', byMaster: 'product-2' },
  pictureSets: { byFan: 'set-1', private: 'set-2', featured: 'set-3', byTattooist: 'set-4', empty: 'set-5' },
  pictures: { inFanSet: 'set-1-pic-1', inFeaturedSet: 'set-3-pic-1' },
  /** SKUs of the equipment market. Without its last number, such an id is the product's. */
  goods: {
    /** Two specs, member prices, free postage and reviews. */
    machine: 'goods-1-1',
    /** A spec whose values come in groups. */
    needles: 'goods-2-1',
    seckill: 'goods-3-1',
    superSeckill: 'goods-4-1',
    comingSeckill: 'goods-5-1',
    promotion: 'goods-6-1',
    rebate: 'goods-7-1',
    /** Never goes through the cart. */
    buyNow: 'goods-9-1',
    cheap: 'goods-10-1',
    soldOut: 'goods-10-2',
    offShelf: 'goods-10-3',
  },
  /** Certification fees, which are ordered like SKUs of the equipment market. */
  fees: {
    nameYear: 'fee-name-1',
    nameThreeYears: 'fee-name-3',
    shopYear: 'fee-shop-1',
    shopThreeYears: 'fee-shop-3',
  },
  /** SKUs of the sticker shop. */
  stickers: {
    koi: 'sticker-1-1',
    rose: 'sticker-2-1',
    soldOut: 'sticker-5-3',
    offShelf: 'sticker-5-4',
    /** Not a sticker. */
    spray: 'sticker-care-1',
  },
  /** The last four are the tattooist's. */
  manuscripts: {
    paid: 'manuscript-1',
    free: 'manuscript-2',
    /** By the fan. */
    bought: 'manuscript-13',
    soldOut: 'manuscript-23',
    onShelf: 'manuscript-7',
    inReview: 'manuscript-24',
    rejected: 'manuscript-25',
    offShelf: 'manuscript-26',
  },
} as const;
