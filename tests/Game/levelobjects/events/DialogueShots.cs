/*
 * Saves pictures of a conversation in several window sizes and languages, to be looked at: one
 * shortly after it begins and two as it goes on.
 */
using Gorvath.Engine;

namespace Gorvath.Tests;

public sealed class DialogueShots : DungeonTest
{
    [Theory]
    [InlineData("OgreChieftain", "chief", 1366, 768, LanguageType.eEn)]
    [InlineData("OgreChieftain", "chief", 1366, 768, LanguageType.eChs)]
    [InlineData("MageLaboratory", "mage", 1024, 768, LanguageType.eEn)]
    [InlineData("BurningScroll", "scroll", 2560, 1440, LanguageType.eChs)]
    public void Shot(string name, string who, int w, int h, LanguageType language)
    {
        Screen.Resize(w, h);
        MorvaneConfig.GetInstance().language = language;
        // Reads the texts again for the language just set, before the floor builds its interface.
        GameData.InitUILocalization();
        Dungeon.Enter(3);
        GameData.userProperty!.goldCoins = 20;
        while (CommonTooltipPanelBase.currentPanel is { } tip) tip.UnShow();
        // Leaves the event added next as the only one waiting.
        EventDispatcher.eventList.Clear();
        EventDispatcher.AddEvent(new EventAttribute { npcName = who, conversationName = name }, 5);
        World.RunUntil(() => EventDialogueUI.IsTalking);
        World.Run(0.12f);
        Renderer.Save($"/tmp/ev/{name}_{language}_0.png", w, h);
        World.Run(0.8f);
        Renderer.Save($"/tmp/ev/{name}_{language}_1.png", w, h);
        World.Run(8f);
        Renderer.Save($"/tmp/ev/{name}_{language}_2.png", w, h);
    }
}
