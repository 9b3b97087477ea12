namespace Kelmo.Games.Generics;

/// <summary>
/// Leads a game in which one word after the other is spelled with loose letters. One letter at a time is in the hand; a wrong
/// one comes home before the next can be taken. Its <see cref="LetterRow"/> has <c>IsJudged = true, Drag = Prepare</c>.
/// Each word is a level: whoever gets stuck sees the letters of that one in its boxes.
/// </summary>
public abstract class SpellingManager : BaseGameManager
{
    bool isLetterAway, isBetween = true;
    int spelled;

    /// <summary>The word that is being spelled.</summary>
    public LetterRow? Word { get; private set; }

    /// <summary>All letters, also those that have found their box.</summary>
    public IReadOnlyList<SceneObject> Letters { get; private set; } = [];

    /// <summary>Letters that were let go where they don't belong.</summary>
    public int Mistakes { get; private set; }

    /// <summary>Letters of the word that have come to their boxes.</summary>
    public int Found => Word?.Boxes.Count(box => box.IsFull) ?? 0;

    /// <summary>Letters can be taken.</summary>
    public bool IsPlaying => GameState == GameStates.Running && !isBetween;

    /// <summary>Pages lie over the game.</summary>
    public bool IsExplained { get; private set; }

    /// <summary>For a hand that helps: asked anew, it knows the word of that moment.</summary>
    public IEnumerable<SceneObject> LooseLetters { get { foreach (SceneObject letter in Letters) yield return letter; } }

    public IEnumerable<SceneObject> Boxes { get { foreach (DropPlace box in Word?.Boxes ?? []) yield return box.Object; } }

    /// <summary>Shows the pages of another scene over the game, while a word is being spelled.</summary>
    public void Explain(string scene)
    {
        if (isBetween) return;
        IsExplained = true;
        GameState = GameStates.Wait;
        PagesOverGame.Show(scene, () =>
        {
            IsExplained = false;
            GoOn();
        });
    }

    /// <param name="letters">Holds the loose letters.</param>
    protected void Spell(LetterRow word, SceneObject letters)
    {
        (Word, Letters, isBetween) = (word, [.. letters.Children], false);
        Led.Level = spelled++;
    }

    /// <summary>How a letter looks that a box waits for.</summary>
    protected virtual Label Wanted(char letter) => new($"{letter}", LetterRow.Faint);

    protected override void OnFrame()
    {
        base.OnFrame();
        if (IsPlaying && Led.HasLost) Word!.ShowWanted(Wanted, apart: 0);
    }

    protected void Prepare(DragPiece letter)
    {
        letter.missIsWrong = true;
        letter.homeSeconds = 0.65f;
        letter.runs = () => IsPlaying && !Letters.Any(other => other != letter.Object && other.Get<DragPiece>().IsHeld);
        letter.onTaken = () => OnDropCorrectPiece(letter.Object);
        letter.onRefused = () =>
        {
            Mistakes++;
            isLetterAway = true;
            GameState = GameStates.Wait;
        };
        letter.onHome = () =>
        {
            isLetterAway = false;
            GoOn();
        };
    }

    protected virtual void OnDropCorrectPiece(SceneObject letter)
    {
        if (!Word!.IsRight) return;
        isBetween = true;
        HandleWinAnimation();
        Word.Celebrate();
    }

    /// <summary>The last letter has come; the word is about to be said.</summary>
    protected abstract void HandleWinAnimation();

    /// <summary>Letters can be taken again, unless something is being explained, a letter is on its way home, or the next word isn't there yet.</summary>
    protected void GoOn()
    {
        if (!IsExplained && !isLetterAway && !isBetween) GameState = GameStates.Running;
    }
}

/// <summary>Brings each letter to a box that wants it.</summary>
public sealed class SpellingPlayer : IFairPlayer
{
    /// <summary>A letter went wrong, or the child had to be led.</summary>
    public bool? HasErred => Scenes.Find<SpellingManager>() is { Mistakes: > 0 } || Led.HasLost;

    public void Play(IHand hand)
    {
        if (Scenes.Find<SpellingManager>() is not { IsPlaying: true } game) return;
        DragPiece? next = game.Letters.Select(letter => letter.Get<DragPiece>()).FirstOrDefault(letter => letter is { Place: null, Goal: not null });
        if (next is not null) hand.Drag(next.Object, next.Goal!.Object);
    }
}
