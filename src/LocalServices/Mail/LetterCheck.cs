/*
 * Reports every fault it finds through the callback instead of stopping at the first; a missing
 * asset counts as having no letters.
 */
namespace Gridhold.LocalServices;

/// <summary>Every letter has its texts, and encloses what exists.</summary>
internal sealed class LetterCheck : ContentCheck
{
    public override int Order => 30;

    public override void Run(Action<string> fault)
    {
        HashSet<int> ids = [];
        foreach (Letter letter in DataAssets.Load<LetterCollection>("all_letters")?.listLetter ?? [])
        {
            // Mailbox keys its letters by id, and a second one would make its ToDictionary throw.
            if (!ids.Add(letter.id)) fault($"all_letters: two letters have the id {letter.id}");
            foreach (string text in (string[])[$"mail/{letter.name}/title", $"mail/{letter.name}/content"])
            {
                if (!TemplateTexts.Exists(text)) fault($"all_letters: there is no text {text}");
            }
            // An enclosure of "item_gem^100&item_coin^2000" has two parts, so getReward must give
            // two items; an empty one has no parts and must give none.
            if (MailSystem.getReward(letter.reward).Count != letter.reward.Split('&', StringSplitOptions.RemoveEmptyEntries).Length)
            {
                fault($"all_letters: {letter.name} encloses {letter.reward}, which isn't all there");
            }
        }
    }
}
