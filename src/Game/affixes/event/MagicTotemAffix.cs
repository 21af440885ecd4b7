namespace Gorvath;

/// <summary>A totem that gives the hero more mana whenever he gains any.</summary>
public sealed class MagicTotemAffix : CarriedAffixBase
{
    protected override void Begin() => Hero.extraRestoreMagic++;

    protected override void End() => Hero.extraRestoreMagic--;
}
