/*
 * Turns all the hero's souls into the hit points of a hidden puppet. HeroSelfSkill calls Apply
 * during Init, because worksAtOnce is set; CheckWork then keeps the skill running until that
 * puppet dies, and EndWork removes puppet and effect.
 */
using System.Numerics;
using Gorvath.Engine;

namespace Gorvath;

/// <summary>His souls become a shell that takes the blows for him.</summary>
public sealed class HeroMagicCallExSkill : HeroSelfSkill
{
    private const int Souls = 5;
    private const float Pause = 0.4f;

    private Puppet? puppet;
    private SceneObject? fxObj;

    public HeroMagicCallExSkill() => worksAtOnce = true;

    /// <summary>
    /// Before the cast there is no puppet yet, so only the base check counts.
    /// </summary>
    public override bool CheckWork() => base.CheckWork() && (!isUsed || puppet.OrNone() is { state: not ActorState.eDied });

    public override void EndWork()
    {
        if (puppet.OrNone() is { } shell)
        {
            shell.Owner.SetActive(false);
            GameData.puppetList.Remove(shell);
        }
        puppet = null;
        fxObj.OrNone()?.Destroy();
        fxObj = null;
    }

    protected override bool IsOfUse(Hero hero) => MagicBltUI.MagicVal > 0;

    protected override void Apply()
    {
        EndWork();
        puppet = Puppet.GeneratorPuppet(GridBase.GetPositionInGameScene(100, 100)); // nobody sees it
        puppet.Owner.Scale = Vector2.Zero;
        puppet.isDisplayHurt = false;
        // The souls must be read before DecreaseVal empties the bottle: 30 souls give 30 hit
        // points.
        puppet.baseAttr.hp = MagicBltUI.MagicVal;
        puppet.ForceInit();
        MagicBltUI.DecreaseVal(MagicBltUI.MagicVal);
        target.Run(ShowShell());
    }

    private IEnumerator<Wait> ShowShell()
    {
        var light = SkillFxManager.ShowSoulArmorProtectFx1();
        for (int i = 0; i < Souls; i++)
        {
            SkillFxManager.ShowSoulArmorProtectFx2();
            // The third step comes after 0.8 seconds; if EndWork has cleared the puppet by then,
            // no lasting effect is left behind.
            if (i == 2 && puppet != null) fxObj = SkillFxManager.ShowSoulArmorProtectFx3();
            yield return Wait.Seconds(Pause);
        }
        light.OrNone()?.Destroy();
    }
}
