/*
 * Shows the settings of one home and saves a changed name. The outer component takes only the id
 * from the route and reads the home itself from the store, so the sections show what the latest
 * fetch or update left there. The inner component is rendered only while that home exists, so it
 * and the sections below it need no check for a missing home.
 */
import { i18n } from "@/i18n";
import type { Home } from "@/model/home";
import { leaveOnce } from "@/navigation/go";
import type { Navigation, ScreenProps } from "@/navigation/params";
import { onNewest } from "@/store/actions/onNewest";
import { useAppDispatch, useAppSelector } from "@/store/hooks";
import { checkLocationPermissionOnDevice } from "@/store/permissions";
import { selectHome, useCountry, useIsOwner } from "@/store/selectors";
import { useLoad, useRequest } from "@/ui/bound";
import { CellGroup, FieldCell } from "@/ui/cells";
import { tell } from "@/ui/dialogs";
import { SaveButton } from "@/ui/header";
import { useEditedCopy, useLeaveQuestion, useWhileFocused } from "@/ui/hooks";
import { Screen } from "@/ui/screen";
import { useHeader } from "@/ui/stack";

import { HomeLocationJoinSwitch } from "../location/HomeLocationJoinSwitch";
import { SetupHomeLocation } from "../location/SetupHomeLocation";
import { fetchHome, updateHome } from "../state";
import { GuestButtons, OwnerButtons } from "./buttons";
import { DeviceSection, HomeAreaSection, HomeTownCell, HomeUserSection } from "./sections";

export function HomeSettingScreen({ params, navigation }: ScreenProps<"HomeSetting">) {
  const dispatch = useAppDispatch();
  const home = useAppSelector((state) => selectHome(state, params.home.id).home);
  useLoad(() => dispatch(fetchHome(params.home.id)));
  // A home can vanish under the screen, as when its owner removes the user.
  useWhileFocused(() => {
    // `leaveOnce` rather than a plain pop, since a removal from the buttons below closes this
    // screen, too, and the home disappears from the store after that.
    if (!home) leaveOnce(navigation);
  }, home === undefined);
  return home ? <HomeSettings home={home} navigation={navigation} /> : <Screen />;
}

function HomeSettings({ home, navigation }: { home: Home; navigation: Navigation }) {
  const dispatch = useAppDispatch();
  const { run } = useRequest();
  const isOwner = useIsOwner(home.id);
  const country = useCountry();
  const { copy, change, isChanged, onto } = useEditedCopy({ name: home.name });

  // The name is worked out from the state handed to the callback, not from the last render: `onto`
  // lays the user's edit over the name found there. The rendered home fills in when the store no
  // longer has the record.
  const write = () =>
    dispatch(
      onNewest(
        () => fetchHome(home.id),
        (state) => updateHome(home, onto({ name: (selectHome(state, home.id).home ?? home).name }).name),
      ),
    );
  // An empty name is stopped here, before any request, and the screen stays open for another try.
  const save = () => {
    if (!copy.name) tell({ title: i18n.t("Home name is empty") });
    else void run({ write, leave: true });
  };
  useHeader({ right: <SaveButton onPress={save} /> });
  useLeaveQuestion(isChanged);

  const openLocation = async () => {
    const isAllowed = await checkLocationPermissionOnDevice("whenInUse", { country });
    // The permission check can wait for the user, who may have gone elsewhere meanwhile. Without
    // the focus test the location screen would open on top of another one.
    if (isAllowed && navigation.isFocused()) navigation.navigate("HomeLocation", { home });
  };

  return (
    <Screen>
      <CellGroup title={i18n.t("HOME NAME")}>
        <FieldCell
          aria-label={i18n.t("HOME NAME")}
          maxLength={20}
          onChangeText={(name) => change({ name })}
          placeholder={i18n.t("Your home name")}
          value={copy.name}
        />
      </CellGroup>
      <SetupHomeLocation home={home} setupHomeLocationPressed={() => void openLocation()} />
      <HomeLocationJoinSwitch home={home} showUpdateLocation />
      {isOwner && <HomeTownCell home={home} />}
      <DeviceSection home={home} />
      <HomeUserSection home={home} />
      {isOwner && <HomeAreaSection home={home} />}
      {isOwner ? <OwnerButtons home={home} /> : <GuestButtons home={home} name={copy.name} />}
    </Screen>
  );
}
