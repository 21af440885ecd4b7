/*
 * Shows a monster's card on its cell and turns the outcome of blows into effects, sounds and
 * numbers. ShowPanel fills the card from the monster's kind, and FollowStats rewrites it from the
 * current stats through ShowDamage, ShowLastBlow and ChangeCompColor. Stone is a state both sides
 * must respect: SetSpecialOperationForDebuff hides the widgets, and the refresh must not bring
 * them back. PlayAtkAnim also matters to the round, since it can end the awaited blow when the
 * lunge is over. The tooltip and the log texts take their list of powers from GetPowers.
 */
using System.Numerics;
using Gorvath.Engine;

namespace Gorvath;

// How it looks on its cell, and how blows look on it.
public abstract partial class MonsterBase
{
    /// <summary>
    /// The depth given to the lights of the domain effect.
    /// </summary>
    private const int BehindMonster = -1;

    /// <summary>
    /// Each way of making a monster has to set these widgets, by an initializer or by a constructor
    /// marked SetsRequiredMembers, as the methods here use them without null checks.
    /// </summary>
    public required Label hpComponent, dmgComponent, armorComponent;
    public required Sprite avatarComponent, attackTypeComponent, hpSprite, dmgSprite, bgComponent, armorBgComponent;

    /// <summary>
    /// Its damage before the hero's defences are reckoned in; ShowDamage falls back on it and
    /// ShowLastBlow multiplies it.
    /// </summary>
    private int ownDamage;
    /// <summary>
    /// Null while no last blow is shown; ShowLastBlow creates it, keeps it and destroys it.
    /// </summary>
    private SceneObject? lastBlow;

    /// <summary>The lunge of an attack.</summary>
    public List<Tween> attackTweenList = [];

    /// <summary>Lights around it: it is strengthened, or strengthens others.</summary>
    public SceneObject? bufferObject, domainObject;

    /// <summary>
    /// Rank goes before mana: an elite with a magic tag still gets npc_bg_002, a normal monster
    /// with one npc_bg_003.
    /// </summary>
    public static string GetMonsterBgNameByType(MonsterLevelType type, bool hasMgTag) =>
        type is MonsterLevelType.eElite or MonsterLevelType.eBoss ? "npc_bg_002" : hasMgTag ? "npc_bg_003" : "npc_bg_001";

    /// <summary>There is mana in it from now on, for whoever kills it.</summary>
    public void GetMagicTag()
    {
        // An elite or a boss gets the flag too, though its background stays the same.
        isHasMagicTag = true;
        bgComponent.SpriteName = GetMonsterBgNameByType(monsterLvlType, IsDropMagic);
    }

    /// <summary>
    /// The result must be the name of an existing sprite: magic and ranged give
    /// attackTypeMagicRemote. Any mode but magic counts as Physic, any range but close as Remote.
    /// </summary>
    public string GetAttackTypeSpriteName() =>
        $"attackType{(attackMode == AttackMode.eMagicAttack ? "Magic" : "Physic")}{(rangeMode == AttackRange.eClose ? "Close" : "Remote")}";

    /// <summary>Name and meaning of what it can do.</summary>
    public virtual List<CommonTooltipMonsterSkillAttribute> GetToolTipDetail()
    {
        var list = new List<CommonTooltipMonsterSkillAttribute>();
        // A sheep tells nothing, not even that it shoots.
        if (IsInSheepStatus()) return list;
        string shot = GameData.isBossBattle ? "cm_remote_boss_detail" : "cm_remote_affix_detail";
        if (rangeMode == AttackRange.eRemote) Tell(Localization.Get("cm_remote_affix_name"), Localization.Get(shot));
        if (isHasMagicTag) Tell(Localization.Get("cm_magic_affix_name"), Localization.Get("cm_magic_affix_detail"));
        // Lost affixes hide the powers alone; the lines on shooting and mana are in the list by
        // now and stay.
        if (IsInAllAffixLoseStatus()) return list;
        foreach (var (name, detail) in GetPowers()) Tell(name, detail);
        return list;

        void Tell(string name, string detail) => list.Add(new CommonTooltipMonsterSkillAttribute { name = name, detail = detail });
    }

    /// <summary>For the log: who it is, and the names of what it can do.</summary>
    public string GetDetail()
    {
        // Each name gets its own indented line, and the heading below is left out when there are
        // no powers.
        string powers = string.Concat(GetPowers().Select(static one => $"    {one.Name}\n"));
        return Note($"Detail:\n    {actorDetail}\n\n{(powers == "" ? "" : "Affix:\n")}{powers}");
    }

    /// <summary>For the log: the same with what each of them means.</summary>
    public string GetTipDetail() => Note($"{actorDetail}\n\n{string.Concat(GetPowers().Select(static one => $"{one.Name}:{one.Detail}\n"))}");

    public override void AttackStatus(BeAttackStatusType status, Actor actor, Actor? enemy, int dmg, float mgRate, bool needSound, MagicType magic)
    {
        // The base gets this monster as the actor, whatever the caller passed.
        base.AttackStatus(status, this, enemy, dmg, mgRate, needSound, magic);
        var audio = AudioManager.GetInstance();
        // Without an enemy the hit counts as an ordinary one.
        bool isCritical = enemy?.IsCriticalAttack() ?? false;
        switch (status)
        {
            case BeAttackStatusType.ePhysicalHit:
                if (isCritical) SkillFxManager.MonsterBePhysicalCriticalAttack(this);
                else SkillFxManager.MonsterBePhysicalAttack(this);
                // needSound silences just the two kinds of hit; armor, dodge, block and immunity
                // are heard regardless.
                if (!needSound) break;
                if (isCritical) audio?.PlayPhysicalCriticalMonster();
                else audio?.PlayPhysicalAttackMonster();
                break;
            case BeAttackStatusType.eMagicalHit:
                // The effect depends on the kind of magic; a critical hit changes the sound alone.
                SkillFxManager.MonsterBeMagicAttack(this, magic);
                if (!needSound) break;
                if (isCritical) audio?.PlayMagicCriticalMonster();
                else audio?.PlayMagicAttackMonster();
                break;
            case BeAttackStatusType.eArmor:
                // The number rises from the armor label, not from the middle of the card, so the
                // label's offset is added to the monster's position.
                infoQueue.Enqueue(new InfoShowObject(Owner.Position + armorComponent.Owner.Position, $"{dmg}", Color.White, isCritical));
                audio?.PlayAttackShield();
                break;
            case BeAttackStatusType.eDodge:
                SkillFxManager.BeMissFx(false, Owner.Position);
                audio?.PlayAttackMonsterMiss();
                break;
            case BeAttackStatusType.eBlock:
                SkillFxManager.BeBlockFx(false, Owner.Position);
                audio?.PlayAttackBlock();
                break;
            case BeAttackStatusType.eImmune:
                SkillFxManager.BeImmuneFx(Owner.Position);
                audio?.PlayAttackMonsterMiss();
                break;
        }
    }

    /// <summary>While it strikes, clicks on it are refused.</summary>
    public override IEnumerator<Wait> PlayAtkAnim(bool checkRoundend)
    {
        if (isRoundEnd) yield break; // a shot of its round: only the missile is seen
        // The tweens run side by side, so the wait is the longest of them: 0.2 and 0.35 seconds
        // give 0.35, and an empty list gives 0.
        float longest = 0;
        foreach (var tween in attackTweenList)
        {
            tween.Reset();
            tween.PlayForward();
            longest = MathF.Max(longest, tween.Duration);
        }
        yield return Wait.Seconds(longest);
        // With false the blow stays open and the caller has to see to its end, as
        // RemoteAttackCheck does for a missile.
        if (checkRoundend) EndBlow();
    }

    protected override void EndWound(bool isBeatBack)
    {
        // The flag is read after the base has done its work, so the log tells the state that the
        // wound left behind.
        base.EndWound(isBeatBack);
        if (isRoundEnd) Log.Info("check isRoundEnd => true, PlayBeAtkAnim");
    }

    public override void StopAllAnim()
    {
        base.StopAllAnim();
        foreach (var tween in attackTweenList) tween.Stop();
    }

    public override string GetDebuffObjName(ActorDebuffState type, out Vector2 addPosition)
    {
        addPosition = type switch { ActorDebuffState.eStun => new Vector2(0, 10), ActorDebuffState.eAtkSunder => new Vector2(5, 7), _ => default };
        bool isBoss = monsterLvlType == MonsterLevelType.eBoss;
        // This suffix is for ice and stone, for instance ice_ani_medium; poison and bleeding have
        // just a boss picture and a common one. A debuff without a picture gives an empty name.
        string size = sizeType switch { MonsterSizeType.eNormal => "", MonsterSizeType.eMedium => "_medium", _ => "_large" };
        return type switch
        {
            ActorDebuffState.eStun => GameData.GetSpriteSheetAnimationPrefabPath("yun_ani"),
            ActorDebuffState.ePoison => GameData.GetFxPrefabPath(isBoss ? "zhongdu_boss" : "zhongdu"),
            ActorDebuffState.eBleed => GameData.GetFxPrefabPath(isBoss ? "hurt_boss" : "hurt_npc"),
            ActorDebuffState.eFrost => GameData.GetSpriteSheetAnimationPrefabPath("ice_ani" + size),
            ActorDebuffState.eSleep => GameData.GetFxPrefabPath("sleep"),
            ActorDebuffState.ePetrochemical => GameData.GetSpriteSheetAnimationPrefabPath("stone_ani" + size),
            ActorDebuffState.eAllAffixLose => GameData.GetSpriteSheetAnimationPrefabPath("item_dlc_pale_mask"),
            ActorDebuffState.eAtkSunder => GameData.GetSpriteSheetAnimationPrefabPath("item_dlc_malice_crucible"),
            _ => "",
        };
    }

    /// <summary>Stone shows no numbers.</summary>
    public override void SetSpecialOperationForDebuff(bool isOn, ActorDebuffState type)
    {
        if (type != ActorDebuffState.ePetrochemical) return;
        foreach (var widget in (Widget[])[hpComponent, dmgComponent, attackTypeComponent, hpSprite, dmgSprite]) widget.Owner.SetActive(!isOn);
        // Armor is not in the list above, because when the stone ends it may come back only if
        // some armor is left.
        ShowArmor(!isOn && curArmor > 0);
        (avatarComponent.Tone, bgComponent.Tone) = isOn ? (PictureTone.Stone, PictureTone.Spent) : default;
    }

    public override void UnLoadBuffers()
    {
        base.UnLoadBuffers();
        bufferObject?.Destroy();
        domainObject?.Destroy();
    }

    /// <summary>Nobody switches it on yet.</summary>
    public void SetBufferEffect(bool on)
    {
        bufferObject?.Destroy();
        // The old light is destroyed first, so switching it on twice leaves one.
        bufferObject = on ? Templates.Instantiate(GameData.GetFxPrefabPath("monster_buff"), GameData.GetLayerByName(BoardLayer.Effects)) : null;
        // This light hangs on the effects layer and must be placed by hand; the domain light below
        // is made under the monster's own object.
        if (bufferObject != null) bufferObject.Position = Owner.Position;
    }

    public void SetDomainEffect(bool on)
    {
        domainObject?.Destroy();
        domainObject = on ? Templates.Instantiate(GameData.GetFxPrefabPath("monster_domain"), Owner) : null;
        // When it is switched off there is no object, and the empty list lets the loop pass.
        foreach (var light in domainObject?.All<Widget>() ?? []) light.Depth = BehindMonster;
    }

    /// <summary>
    /// Damage, armor and life are tinted apart, each by its own pair of states.
    /// </summary>
    public void ChangeCompColor()
    {
        dmgComponent.Color = Tint(ActorDebuffState.eAtkDown, ActorBuffState.eAtkUp);
        armorComponent.Color = Tint(ActorDebuffState.eArmorSunder, ActorBuffState.eDefUp);
        hpComponent.Color = Tint(ActorDebuffState.eHpDown, ActorBuffState.eHpUp);
    }

    /// <summary>
    /// The worse state wins: with eAtkDown and eAtkUp together the damage is shown in UI.Worse.
    /// </summary>
    private Color Tint(ActorDebuffState worse, ActorBuffState better) => IsHasDebuffState(worse) ? UI.Worse : IsHasBuffState(better) ? UI.Better : Color.White;

    /// <summary>
    /// Logs the text and hands it back, so that GetDetail and GetTipDetail can return it in one
    /// expression.
    /// </summary>
    private static string Note(string detail)
    {
        Log.Info(detail);
        return detail;
    }

    /// <summary>
    /// Affixes come first, then the active skills; other entries of skillList are left out. The
    /// list is built at once, so callers walk a snapshot.
    /// </summary>
    private IEnumerable<(string Name, string Detail)> GetPowers() =>
    [
        .. affixList.Select(static affix => (affix.affixName, affix.affixDetail)),
        .. skillList.OfType<MonsterActiveSkillAttribute>().Select(static skill => (skill.skillName, skill.skillDetail)),
    ];

    protected void ShowPanel()
    {
        // The full life stands here, while FollowStats writes the current one. The damage is not
        // written here but left to ShowDamage.
        hpComponent.Text = $"{maxAttr.hp}";
        armorComponent.Text = $"{curArmor}";
        avatarComponent.SpriteName = AvatarName;
        bgComponent.SpriteName = GetMonsterBgNameByType(monsterLvlType, isHasMagicTag);
        attackTypeComponent.SpriteName = GetAttackTypeSpriteName();
    }

    /// <summary>
    /// What a hit takes from this hero, not what it would do to anybody. Who takes mana instead of life, or heals the others, does it by
    /// its own damage.
    /// </summary>
    private void ShowDamage()
    {
        bool isHarmless = IsHasBehaviorState(ActorBehaviorState.eCanNotHurt);
        // Foretell is asked only if the monster can hurt and there is a hero. With an ownDamage of
        // 8 and a forecast of 5 the label says 5; for a harmless monster, or without a hero, it
        // says 8.
        dmgComponent.Text = $"{(isHarmless ? null : Hero.GetCurHero()?.Foretell(this, ownDamage)) ?? ownDamage}";
    }

    /// <summary>Its card tells the rule; here stands what the rule comes to now.</summary>
    private void ShowLastBlow()
    {
        // Stone switches the damage sprite off, so the last blow vanishes along with the other
        // numbers.
        bool isAble = dmgSprite.Owner.IsActive && !IsInAllAffixLoseStatus();
        // The first affix of this kind decides; without one the count is 0 and the mark is
        // removed.
        int times = isAble && diedAffixList.Find(static affix => affix is LastBlowAffixBase) is LastBlowAffixBase last ? last.Times : 0;
        if (times == 0)
        {
            lastBlow?.Destroy();
            lastBlow = null;
            return;
        }
        // Made at the first need and reused afterwards, so a refresh changes just the text. If
        // nothing was made, the next refresh tries again.
        lastBlow ??= SkillFxManager.ShowLastBlow(this);
        // With an ownDamage of 6 and 3 times the label says 18.
        if (lastBlow?.GetBelow<Label>() is { } label) label.Text = $"{ownDamage * times}"; // here nothing comes on top
    }

    private void FollowStats()
    {
        ShowDamage();
        ShowLastBlow();
        hpComponent.Text = $"{Hp}";
        armorComponent.Text = $"{curArmor}";
        // Without this check a refresh would show the armor again that the stone has hidden.
        if (!IsHasDebuffState(ActorDebuffState.ePetrochemical)) ShowArmor(curArmor > 0);
        ChangeCompColor();
    }

    /// <summary>
    /// The number and its background are switched together, so neither is left alone on the card.
    /// </summary>
    private void ShowArmor(bool isShown)
    {
        armorComponent.Owner.SetActive(isShown);
        armorBgComponent.Owner.SetActive(isShown);
    }
}
