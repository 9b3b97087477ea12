using Painting;

namespace Kelmo.Games.DarevodOviz;

/// <summary>Takes a drawing from the line, colours it, adds a message and a sticker, and lets the dove carry the card away.</summary>
sealed class FairPlayer : IFairPlayer
{
    int step;

    public void Play(IHand hand)
    {
        if (!hand.CanTap("Done")) return;
        switch (step++)
        {
            case 0: Take(hand, "Page", 1); break;
            case 1: Colour(hand); break;
            case 2: Open(hand, "Messages"); break;
            case 3: Open(hand, "Stickers"); break;
            default: hand.Tap("Done"); break;
        }
    }

    static void Open(IHand hand, string shelf)
    {
        hand.Tap(shelf);
        hand.Wait(0.6f);
        Take(hand, "Entry", 0);
    }

    static void Take(IHand hand, string name, int number)
    {
        if (Scenes.Objects().Where(it => it.Name == name).ElementAtOrDefault(number) is SceneObject thing) hand.Tap(thing);
        hand.Wait(0.6f);
    }

    static void Colour(IHand hand)
    {
        // The ground first, in light blue; then each part of the drawing has another colour than the one beside it.
        const int Sky = 5;
        if (!hand.CanTap("Colour")) hand.Tap("Patterns");             // somebody has left the stamps out
        SceneObject[] pots = [.. Scenes.Objects().Where(it => it.Name == "Colour")];
        int next = Sky;
        foreach (SceneObject area in Scenes.Objects().Where(it => it.Find<PaintedArea>() is not null || it.Find<Background>() is not null).ToArray())
        {
            if (!hand.CanTap(area)) continue;
            hand.Tap(pots[next % pots.Length]);
            hand.Tap(area);
            next += 5;
        }
    }
}
