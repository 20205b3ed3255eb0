/*
 * Decides on mount whether to ask about the shop's address, then leaves the drawing to the dialog.
 * The stored flag and the company record arrive one after the other, and the question shows only
 * when both allow it.
 */
import { useEffect, useState } from 'react';
import { getCompanyManagementAPI } from '@/app/api/company';
import { quietly } from '@/app/quietly';
import type { Company } from '@/app/records/company';
import { isTattoo } from '@/app/roles';
import { storage } from '@/app/storage/storage';
import { readHostApp } from '../startUp/hostApp';
import { CheckShopAddressDialog } from './CheckShopAddressDialog';

const KEY = 'showAddressTip';

/**
 * Anyone who needn't be asked yields undefined before the company request is sent. A failed
 * response also yields undefined, and the dialog then stays away.
 */
async function findShopToConfirm() {
  const { userInfo, companyLocationUpdateRemind } = await readHostApp();
  if (companyLocationUpdateRemind !== 1 || !isTattoo(userInfo)) return undefined;
  const res = await getCompanyManagementAPI(userInfo?.companyId);
  return res.isOk ? res.data.data : undefined;
}

/** When the platform asks for it, has a tattooist check the shop's address: once on each device. */
export function ShopAddressCheck() {
  const [showAddressTip, setShowAddressTip] = useState(false);
  const [companyInfo, setCompanyInfo] = useState<Company>();

  useEffect(() => {
    void quietly(async () => {
      // A device with nothing stored counts as not yet asked; only a stored `false` keeps the
      // dialog shut.
      setShowAddressTip((await storage.findValue<boolean>(KEY)) ?? true);
      setCompanyInfo(await findShopToConfirm());
    });
  }, []);

  const closeAlert = () => {
    // The flag is written only on closing, so a start on which the dialog never appeared leaves
    // the question open.
    void storage.saveValue(KEY, false);
    setShowAddressTip(false);
  };

  return <CheckShopAddressDialog visible={showAddressTip} data={companyInfo} closeAlert={closeAlert} />;
}
