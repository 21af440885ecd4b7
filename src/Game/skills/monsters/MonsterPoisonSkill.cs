namespace Gorvath;

public sealed class MonsterPoisonSkill : MonsterSharedSkill<MPosionSkill>
{
    /// <summary>If the hero dies of it, this monster did it.</summary>
    public override void GenerateSkill()
    {
        base.GenerateSkill();
        if (owner is MonsterBase monster) ((MPosionSkill)skill!).SetSprite(monster.AvatarName);
    }
}
