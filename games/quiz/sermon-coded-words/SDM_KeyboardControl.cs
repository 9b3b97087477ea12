namespace Kelmo.Games.SermaoDaMontanha;

/// <summary>The stones to spell with, one that takes the last letter back, and the bulb that gives a letter away.</summary>
sealed class SDM_KeyboardControl : SceneObject
{
    public const string Alphabet = "ABCDEFGHIJKLMNOPQRSTUVWXYZÇÃ";

    /// <summary>So many stones lie there for the first word, and for who has lost: those that it needs, and others. Else it is the whole alphabet.</summary>
    public const int Few = 10;

    /// <summary>Ten stones have two rows of five, more of them rows of seven.</summary>
    const int FewPerRow = 5, MostPerRow = 7;

    const float Upper = -319, Wide = 690, High = 318, Side = Wide / FewPerRow / 1.3f, Thick = 97;

    static readonly Picture[] counts = [.. Enumerable.Range(0, 4).Select(count => Ui.Badge($"{count}"))];

    readonly SDM_GameController game;
    readonly SceneObject keys = new("Keys"), undo;
    readonly RoundButton hintButton;
    readonly Beckon beckon = new();
    readonly Image remaining = new(counts[^1]);
    readonly AudioClip soundLetter = Sounds.Effect("stone-drop");

    /// <summary>A word that is opened again has the same stones.</summary>
    readonly Dictionary<SDM_WordCode, char[]> choices = [];

    SDM_WordCode? shown;

    public SDM_KeyboardControl(SDM_GameController game) : base("Keyboard")
    {
        this.game = game;
        hintButton = new RoundButton(Icon.Bulb, Plum, HintButton, radius: 46) { Sound = null };
        SceneObject hint = new("Hint", at: (-304, SDM_GameController.CluesAt)) { hintButton, new SceneObject("Remaining", at: (34, 34)) { remaining } };
        undo = new("Take back", at: (304, SDM_GameController.CluesAt))
        {
            new SceneObject("Press") { beckon, new RoundButton(Icon.Undo, Lake, RemoveLetterFromBoard, radius: 46) },
        };
        SceneObject hill = new("Hill", at: Place.TopLeft(60, 164)) { new RoundButton(Icon.Back, Lake, game.Leave, radius: 44) };
        hill.Add(WayOn.HandFor(hill, () => game.Open is null));       // in a house that shines already there is nothing else to do
        keys.Add(Alphabet.Select(Stone));
        Add([keys, hint, undo, hill]);
        Add(new EachFrame(() =>
        {
            SDM_WordCode? open = game.Open;
            if (open is not null && open != shown) Lay(open);
            hint.Active = undo.Active = open is not null;
            hill.Active = game.CanLeave;
            keys.Active = open is not null || game is { IsFree: false, IsPlaying: false };       // they stay while the word is said
            beckon.Enabled = game.IsWrong;
            hintButton.Interactable = open is { RemainingHints: > 0 };
            remaining.Picture = counts[open?.RemainingHints ?? 0];
        }));
    }

    /// <summary>What leads to the open word now: the stone with the next letter, or the key that takes a wrong one back.</summary>
    public SceneObject NextKey => game.Row!.Boxes.Any(box => box is { IsFull: true, IsRight: false })
        ? undo
        : keys.Children[Alphabet.IndexOf(game.Row.Boxes.First(box => !box.IsFull).Object.Name[^1])];

    /// <summary>What can be tapped now: the stones that lie there, or the key that takes a wrong word's last letter back.</summary>
    public IEnumerable<SceneObject> Choices
    {
        get
        {
            foreach (SceneObject key in game.IsWrong ? [undo] : keys.Children)
                if (key.Active) yield return key;
        }
    }

    /// <summary>While a wrong word stands there, only the key that takes letters back does something: else hammering would solve it.</summary>
    public void AddLetterToBoard(char letter)
    {
        if (game.Open is not SDM_WordCode word || game.IsWrong) return;
        game.Row!.Type(letter);
        soundLetter.Play(0.3f);
        if (game.CheckWord()) word.RemainingHints = 0;                // no guessing and then asking
    }

    public void RemoveLetterFromBoard()
    {
        if (game.Open is null) return;
        game.Row!.TakeBack();
        game.HideFrame();
    }

    /// <summary>One right letter, wherever it falls: it may already be there.</summary>
    public void HintButton()
    {
        if (game.Open is not { RemainingHints: > 0 } word) return;
        word.RemainingHints--;
        soundLetter.Play(0.3f);
        game.Row!.Reveal(word.OwnLetters.GetRandomItem());
        game.CheckWord();
    }

    /// <summary>Only letters of the child's language, in the order of the alphabet, so that it tells nothing about the word.</summary>
    static char[] Choose(string word, int stones)
    {
        bool isPortuguese = LocalizationManager.Instance.CurrentLanguage == LocalizationLanguage.Portuguese;
        List<char> others = [.. Alphabet.Except(word).Where(letter => isPortuguese || char.IsAsciiLetter(letter))];
        others.Shuffle();
        return [.. word.Distinct().Concat(others).Take(stones).OrderBy(letter => Alphabet.IndexOf(letter))];
    }

    void Lay(SDM_WordCode word)
    {
        shown = word;
        if (!choices.TryGetValue(word, out char[]? choice))
            choices[word] = choice = Choose(word.Clue.Sentence.Word.ToUpperInvariant(), !game.HasLit || Led.HasLost ? Few : Alphabet.Length);
        int perRow = choice.Length <= 2 * FewPerRow ? FewPerRow : MostPerRow, rows = (choice.Length + perRow - 1) / perRow;
        float apart = Wide / perRow, below = MathF.Min(apart, High / rows);
        foreach (var (i, letter) in Alphabet.Index())
        {
            int place = Array.IndexOf(choice, letter);
            SceneObject key = keys.Children[i];
            key.Active = place >= 0;
            key.Position = new((place % perRow - (perRow - 1) / 2f) * apart, Upper - (place / perRow + 0.5f) * below);
            key.Scale = new Vector2(MathF.Min(apart / Side, below / Thick));
        }
    }

    SceneObject Stone(char letter)
    {
        var stone = new SceneObject($"Key {letter}", active: false) { new Image(Pictures.Stone(letter)) { Touchable = true } };
        stone.Add(new Press(() =>
        {
            stone.PunchScale(new Vector2(-0.12f), 0.2f);
            AddLetterToBoard(letter);
        }));
        return stone;
    }
}
