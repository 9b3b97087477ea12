/*
 * Runs the spelling game as a loop over GameState. The first frame waits behind the tutorial,
 * which then sets Initial; Initial() changes the picture and meanwhile calls the next friend and
 * lays out his letters. A finished word sets Initial again, until no friend is left and "Victory"
 * is loaded. The base class gets each new row and net through Spell.
 */
using TransformaAguaEmVinho;

namespace Kelmo.Games.DiscipulosDeJesus;

/// <summary>Calls one friend after the other to the rail and lets his name be spelled.</summary>
sealed class GameManager(Crew crew, SceneObject water) : SpellingManager
{
    /// <summary>So many letters swim in the net, those of the name among them.</summary>
    const int Fish = 14;

    /// <summary>So much wider than their rows the letters swim.</summary>
    const float Spread = 1.42f;

    readonly Template splash = Bursts.Water();
    readonly AudioClip swimsOff = Sounds.Effect("bubbles"), flick = Sounds.Effect("splash");

    /// <summary>
    /// Index of the friend who comes next; equal to the count once all were called.
    /// </summary>
    int m_called;

    public void OnTutorialButtonClick() => Explain(GameTutorialController.SceneName);

    protected override void OnFirstFrame()
    {
        GameState = GameStates.Wait;
        PagesOverGame.Show(GameTutorialController.SceneName, () => GameState = GameStates.Initial);
    }

    protected override void Initial()
    {
        // Leaves Initial at once, so the state is Wait while the transition runs.
        GameState = GameStates.Wait;
        AV_TransitionController.Instance.DoIn(() =>
        {
            if (Object.Alive()) HandleRandomize();                    // else the game was left meanwhile
            AV_TransitionController.Instance.DoOut(GoOn);
        }, light: Denim);
    }

    protected override Label Wanted(char letter) => new($"{letter}", Pictures.Wanted);

    protected override void OnDropCorrectPiece(SceneObject letter)
    {
        splash.Copy(at: letter.WorldPosition);
        base.OnDropCorrectPiece(letter);
    }

    /// <summary>The name wriggles. What isn't needed any more swims off: it would look forgotten.</summary>
    protected override void HandleWinAnimation()
    {
        crew.Cheer();
        swimsOff.Play();
        foreach (SceneObject fish in Letters)
        {
            // A letter with a place lies in a box and belongs to the name; the others go deaf, so
            // that none is caught while it leaves.
            if (fish.Get<DragPiece>().Place is not null) fish.Add(new Sway(13, 0.35f));
            else
            {
                fish.Deaf = true;
                fish.MoveTo(fish.WorldPosition + new Vector2(1400, -60), 1.8f, Ease.InQuad);
            }
        }
    }

    void HandleRandomize()
    {
        // Must come before the list is read: after the last friend the index lies just past its
        // end.
        if (m_called == Disciples.All.Count)
        {
            Scenes.Load("Victory");
            return;
        }
        GamePieceTip friend = Disciples.All[m_called++];
        crew.Call(friend);
        InstantiteCorrectPieces(friend.Name.Now);
    }

    void InstantiteCorrectPieces(string name)
    {
        // The former row and net go first. The copy keeps the loop apart from a list that changes
        // as they are destroyed.
        foreach (SceneObject old in water.Children.ToArray()) old.Destroy();
        var word = new LetterRow(name, at: (0, -76), step: Pictures.FishStep, most: 1.26f)
        {
            Seen = 0.7f, Tile = Pictures.Fish, IsJudged = true,
            OnDone = () => GameState = GameStates.Initial,
            Drag = letter =>
            {
                Prepare(letter);
                letter.refusedSound = flick;
            },
        };
        foreach (SceneObject place in word.Boxes.Select(box => box.Object))
        {
            // The last character of a box's name is its letter, and picks the hollow's shape.
            place.Get<Image>().Picture = Pictures.Hollow(place.Name[^1]);
            place.Child("Wanted")?.Get<Label>().Style = Pictures.Wanted;
        }
        // PETER has five boxes, so nine more letters join in to make fourteen. Abs keeps the
        // number from going below zero for a name with more boxes than that.
        SceneObject net = word.Letters(extra: Math.Abs(Fish - word.Boxes.Count), at: (0, -241), width: 840, height: 226, any: true, most: 1.12f);
        foreach (var (i, fish) in net.Children.Index())
        {
            // Neighbours lie 5 lower and 5 higher by turns, and all are spread sideways from the
            // net's middle.
            fish.Position = new(fish.X * Spread, fish.Y + i % 2 * 10 - 5);         // fish don't swim in rows
            fish.Add(new Sway(5, 1.7f));
        }
        water.Add(word);
        water.Add(net);
        Spell(word, net);
    }
}
