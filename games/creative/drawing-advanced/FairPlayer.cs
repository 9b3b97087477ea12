/*
 * Makes one move at each call of Play, chosen by the scene, by step and by what can be tapped.
 * Steps 0 to 3 paint a bow each and step 4 fetches a sticker; from then on only Stick and Done are
 * left.
 */
using Painting;

namespace Kelmo.Games.DrawingAdvanced;

/// <summary>Paints a rainbow in several colours, puts a sticker under it, and shows the wall to everybody.</summary>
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
        else if (hand.CanTap("Stick"))
        {
            hand.Drag(Vector2.Zero, new Vector2(-130, -80), 0.5f);     // under the rainbow
            hand.Tap("Stick");
        }
        else if (step == 4)
        {
            step++;
            hand.Tap("Stickers' box");
            hand.Wait(0.6f);
            if (hand.CanTap("Entry")) hand.Tap("Entry");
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
        const int Parts = 12;
        float radius = 340 - number * 36;
        // Part 0 is the left foot and part 12 the right one. Bow 0 has radius 340 and runs from
        // (-470, -170) over (-130, 149.6) to (210, -170); each further bow is 36 narrower.
        Vector2 On(int part) => new(-130 - radius * MathF.Cos(MathF.PI * part / Parts), radius * 0.94f * MathF.Sin(MathF.PI * part / Parts) - 170);
        for (int i = 0; i < Parts; i++) hand.Drag(On(i), On(i + 1), 0.1f);
    }
}
