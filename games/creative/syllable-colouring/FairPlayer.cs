namespace Kelmo.Games.RoziveZEdarad2;

/// <summary>Takes a colour that suits a word, from wherever it is in the strip, and paints the word's pieces.</summary>
sealed class FairPlayer : IFairPlayer
{
    public bool? HasErred => Scenes.Find<SD2_GameManager>() is { HasErred: true };

    public void Play(IHand hand)
    {
        if (Scenes.FindAll<SD2_SyllableBehaviour>().FirstOrDefault(it => it.myWord is not null) is not SD2_SyllableBehaviour next) return;
        var colours = (SD2_AllColorsSetup)Scenes.Find("Colours")!;
        if (colours.currentColorClicked is Dye dye && SD2_GameManager.Suits(next.syllableClassification, dye.ColorClassification)) Tap(hand, next.Object);
        else if (colours.currentColors.FirstOrDefault(it => SD2_GameManager.Suits(next.syllableClassification, Dye.All.First(dye => dye.Name == it.Name).ColorClassification)) is SceneObject wool) Tap(hand, wool);
        else Tap(hand, Scenes.Find(IsFurtherOn(next, colours) ? "More colours" : "Colours before")!);
    }

    static bool IsFurtherOn(SD2_SyllableBehaviour next, SD2_AllColorsSetup colours) =>
        Array.FindIndex(Dye.All, dye => SD2_GameManager.Suits(next.syllableClassification, dye.ColorClassification)) > colours.supportNumber;

    static void Tap(IHand hand, SceneObject it)
    {
        if (hand.CanTap(it)) hand.Tap(it);
        hand.Wait(0.3f);
    }
}
