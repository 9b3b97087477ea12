namespace Kelmo.Games.SermaoDaMontanha;

/// <summary>The stones to spell with, one that takes the last letter back, and the bulb that gives a letter away.</summary>
sealed class SDM_KeyboardControl : SceneObject
{
    public const string Alphabet = "ABCDEFGHIJKLMNOPQRSTUVWXYZÇÃ";

    const int PerRow = 7;

    const float Apart = 100, Rows = 96, FirstRow = -296, Pale = 0.55f;

    static readonly Picture[] counts = [.. Enumerable.Range(0, 4).Select(count => Ui.Badge($"{count}"))];

    readonly SDM_GameController game;
    readonly RoundButton hintButton, undo;
    readonly Image remaining = new(counts[^1]);
    readonly AudioClip soundLetter = Sounds.Effect("stone-drop");

    public SDM_KeyboardControl(SDM_GameController game) : base("Keyboard")
    {
        this.game = game;
        hintButton = new RoundButton(Icon.Bulb, Plum, HintButton, radius: 46) { Sound = null };
        undo = new RoundButton(Icon.Undo, Lake, RemoveLetterFromBoard, radius: 46);
        var keys = new SceneObject("Keys") { Alphabet.Select((letter, i) => Stone(letter, new((i % PerRow - (PerRow - 1) / 2f) * Apart, FirstRow - i / PerRow * Rows))) };
        Add([keys, new SceneObject("Hint", at: (-304, -74)) { hintButton, new SceneObject("Remaining", at: (34, 34)) { remaining } }, new SceneObject("Take back", at: (304, -74)) { undo }]);
        Add(new EachFrame(() =>
        {
            SDM_WordCode? open = game.Open;
            keys.Alpha = Smooth.Towards(keys.Alpha, open is null ? Pale : 1, Time.Delta * 3);
            undo.Interactable = open is not null;
            hintButton.Interactable = open is { RemainingHints: > 0 };
            remaining.Picture = counts[open?.RemainingHints ?? 0];
            remaining.Object.Active = open is not null;
        }));
    }

    public void AddLetterToBoard(char letter)
    {
        if (game.Open is not SDM_WordCode word) return;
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

    SceneObject Stone(char letter, Vector2 at)
    {
        var stone = new SceneObject($"Key {letter}", at: (at.X, at.Y), scale: 1.04f) { new Image(Pictures.Stone(letter)) { Touchable = true } };
        stone.Add(new Press(() =>
        {
            stone.PunchScale(new Vector2(-0.12f), 0.2f);
            AddLetterToBoard(letter);
        }));
        return stone;
    }
}
