/*
 * Turns events in windows, shops and the bag into sound effects, so that callers name what
 * happened and not a clip. Each method passes one fixed name to PlaySoundFX, which is shared by
 * the whole class, and leaves its other settings at their defaults. The methods keep no state and
 * need no order among themselves. Unlike the music cues, they stop no track before they play.
 */
using Gorvath.Engine;

namespace Gorvath;

/// <summary>Windows, shops and the bag.</summary>
public sealed partial class AudioManager
{
    public void PlayDrinkMagicBottle1() => PlaySoundFX("mbottle1");
    public void PlayDrinkMagicBottle2() => PlaySoundFX("mbottle2");
    public void PlayDrinkMagicBottle3() => PlaySoundFX("mbottle3");
    public void PlayOpenBackpack() => PlaySoundFX("menu_o");
    public void PlayCloseBackpack() => PlaySoundFX("menu_c");
    public void PlayWearing() => PlaySoundFX("item_wear");
    public void PlaySlotClick() => PlaySoundFX("slot_click");
    public void PlayMoneySold() => PlaySoundFX("moneysound");
    public void PlayWrong() => PlaySoundFX("wrong");
    /// <summary>
    /// Hands on the source that PlaySoundFX returns, where the other cues here drop it, so a caller
    /// can go on working with the running sound. The result may be null, so check it before use.
    /// </summary>
    public SoundSource? PlayScoreChange() => PlaySoundFX("9points");
    public void PlaySucceedGeniusAdd() => PlaySoundFX("gifts");
    public void PlayButtonChoose() => PlaySoundFX("chooseSound");
    public void PlayConfirmSound() => PlaySoundFX("buttonaccept");
    public void PlayCancelSound() => PlaySoundFX("buttondnd");
    public void PlayFuranceSucceed() => PlaySoundFX("anvil");
    public void PlayFuranceFailed() => PlaySoundFX("anvilff");
    public void PlayTurnOverRight() => PlaySoundFX("flipsound4");
    public void PlayAvatarClick() => PlaySoundFX("avatar_click");
    public void PlayAvatarClickSuprise() => PlaySoundFX("avatar_click_suprise");
    public void PlayThrowEquip() => PlaySoundFX("drop");
    public void PlayCalculateScoreEnd() => PlaySoundFX("point11");
    public void PlayDoorOpen() => PlaySoundFX("GateOpen");
    public void PlayDoorClose() => PlaySoundFX("GateClose");
    public void PlayUnLockShop() => PlaySoundFX("unlock");
    public void PlayPopAlertView() => PlaySoundFX("DFrame");
    public void PlayBelieveGod() => PlaySoundFX("faith");
    public void PlayUseRuneWords() => PlaySoundFX("morvanespeak");
}
