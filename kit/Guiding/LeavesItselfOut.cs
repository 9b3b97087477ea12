namespace Kelmo.Games.Generics;

/// <summary>On a page whose words are known: it isn't seen and leads on by itself.</summary>
sealed class LeavesItselfOut(string words, Action next) : Component
{
    protected override void OnEnabled()
    {
        bool isKnown = Told.IsKnown(words);
        Object.Alpha = isKnown ? 0 : 1;
        if (isKnown) Run(LeadOn());
    }

    IEnumerator<Wait> LeadOn()
    {
        Object.Find<SpokenText>()?.Hush();
        yield return Wait.Frame;                                      // the game may still be getting ready
        next();
    }
}
