using Kelmo.Games.GreetingCards;

namespace Varnik.Kelmo.Games.VadudirOzEzizide;

/// <summary>Makes a card with a drawing in many colours, a message and a sticker, gives it to the family, and goes home.</summary>
sealed class FairPlayer : IFairPlayer
{
    int step;

    public void Play(IHand hand)
    {
        if (hand.CanTap("Give")) Do(hand, step++);
    }

    static void Do(IHand hand, int step)
    {
        switch (step)
        {
            case 0: Take(hand, "Drawings", 5); break;
            case 1: Colour(hand); break;
            case 2: Take(hand, "Messages", 0); break;
            case 3: Take(hand, "Stickers", 2); break;
            case 4 when Scenes.Find("Sticker(Clone)") is SceneObject sticker:
                hand.Drag(sticker, Scenes.Find("Stickers")!);         // too far: it comes back onto the paper
                break;
            case 4: break;                                            // somebody has wiped it away
            case > 4 when step % 3 == 2: hand.Tap("Give"); break;     // once more, if "Back" has not led home
            default: hand.Tap("Back"); break;
        }
    }

    static void Take(IHand hand, string shelf, int number)
    {
        hand.Tap(shelf);
        hand.Wait(0.6f);
        if (Scenes.Objects().Where(it => it.Name == "Entry").ElementAtOrDefault(number) is SceneObject entry) hand.Tap(entry);
        hand.Wait(0.6f);
    }

    /// <summary>Each area in the next colour, and the paper at last.</summary>
    static void Colour(IHand hand)
    {
        if (!hand.CanTap("Colour")) hand.Tap("Patterns");             // somebody has left the stamps out
        SceneObject[] pots = [.. Scenes.Objects().Where(it => it.Name == "Colour")];
        int next = 0;
        foreach (SceneObject area in Scenes.Objects().Where(it => it.Name == "Area").ToArray())
        {
            hand.Tap(pots[next++ % pots.Length]);
            if (hand.CanTap(area)) hand.Tap(area);
        }
        hand.Tap("Patterns");
        hand.Wait(0.3f);
        hand.Tap(Scenes.Objects().Where(it => it.Name == "Pattern").ElementAt(4));
        hand.Tap(new Vector2(-280, 280));
    }
}
