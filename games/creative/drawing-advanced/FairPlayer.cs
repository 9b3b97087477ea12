using Painting;

namespace Kelmo.Games.DrawingAdvanced;

/// <summary>Paints a rainbow in several colours and a sun, puts a sticker under it, and shows the wall to everybody.</summary>
sealed class FairPlayer : IFairPlayer
{
    int step;

    public void Play(IHand hand)
    {
        if (hand.Scene == FabricaMain.Name)
        {
            if (hand.CanTap("drawing-advanced")) hand.Tap("drawing-advanced");
            return;
        }
        if (step < 4) Bow(hand, step++);
        else if (hand.CanTap("Stick")) hand.Tap("Stick");
        else if (step == 4)
        {
            step++;
            hand.Tap("Stickers' box");
            hand.Wait(0.6f);
            hand.Tap(Scenes.Objects().First(it => it.Name == "Entry"));
            hand.Wait(0.4f);
        }
        else if (hand.CanTap("Done")) hand.Tap("Done");
    }

    static void Bow(IHand hand, int number)
    {
        hand.Tap("Pot");
        hand.Wait(0.4f);
        hand.Tap(new Vector2(-500 + number * 130, 0));
        hand.Tap("Pot");
        hand.Wait(0.3f);
        Vector2 before = new(-300, -150 + number * 40);
        for (int i = 1; i <= 6; i++)
        {
            float angle = MathF.PI * (1 - i / 6f);
            Vector2 next = new(300 * MathF.Cos(angle), -150 + number * 40 + 190 * MathF.Sin(angle));
            hand.Drag(before, next, 0.15f);
            before = next;
        }
    }
}
