/*
 * Plays the drawing game through an IHand, one stage for each call of Play: it picks a drawing in
 * FabricaMain, paints the page once, and after that taps Done when it can.
 */
using Painting;

namespace Kelmo.Games.DrawingEasy;

/// <summary>Opens the drawing in the middle, gives each area and each letter a colour, and lets the drawing stand up.</summary>
sealed class FairPlayer : IFairPlayer
{
    bool isPainted;

    public void Play(IHand hand)
    {
        if (hand.Scene == FabricaMain.Name) Choose(hand);
        else if (!isPainted && hand.CanTap(Pencils.Name)) Paint(hand);
        else if (hand.CanTap("Done")) hand.Tap("Done");
    }

    static void Choose(IHand hand)
    {
        if (hand.CanTap("drawing-easy")) hand.Tap("drawing-easy");
        else if (Scenes.Objects().FirstOrDefault(it => it.Name == "Drawing" && it.Find<ThemeButton>() is { myButton.Interactable: true }) is SceneObject drawing
            && hand.CanTap(drawing)) hand.Tap(drawing);
        hand.Wait(0.5f);
    }

    void Paint(IHand hand)
    {
        int number = 0;
        // The array holds the parts as they were before the taps, which add splashes to the scene.
        foreach (SceneObject part in Scenes.Objects().Where(it => it.Name is "Area" or "Letter").ToArray())
        {
            if (number++ % 5 == 0) Take(hand, number);
            if (hand.CanTap(part)) hand.Tap(part);
        }
        isPainted = true;
    }

    static void Take(IHand hand, int number)
    {
        SceneObject[] pencils = [.. Scenes.Objects().Where(it => it.Name == Pencils.Name && hand.CanTap(it))];
        // The number is already one higher here: 1, 6 and 11 give pencils 7, 6 and 5 if nine can
        // be tapped.
        hand.Tap(pencils[number * 7 % pencils.Length]);
        hand.Wait(0.5f);
    }
}
