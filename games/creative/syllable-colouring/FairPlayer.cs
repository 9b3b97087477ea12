/*
 * Each turn makes at most one tap: on a fitting tray while the picked colour doesn't suit the
 * first piece that still has a word, otherwise on that piece.
 */
namespace Kelmo.Games.RoziveZEdarad2;

/// <summary>Takes a colour that suits a word, and weaves the word's pieces.</summary>
sealed class FairPlayer : IFairPlayer
{
    public bool? HasErred => Scenes.Find<SD2_GameManager>() is { HasErred: true };

    public void Play(IHand hand)
    {
        if (Scenes.FindAll<SD2_SyllableBehaviour>().FirstOrDefault(it => it.myWord is not null) is not SD2_SyllableBehaviour next) return;
        var colours = (SD2_AllColorsSetup)Scenes.Find("Colours")!;
        bool suits = colours.currentColorClicked is Dye dye && SD2_GameManager.Suits(next.syllableClassification, dye.ColorClassification);
        SceneObject it = suits ? next.Object : colours.Fitting(next.syllables);
        // Nothing is remembered: if no tap is possible, the next turn chooses anew.
        if (hand.CanTap(it)) hand.Tap(it);
        hand.Wait(0.3f);
    }
}
