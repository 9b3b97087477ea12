namespace Kelmo.Games.ColourTheDrawing;

/// <summary>Shows one picture after the other, and judges the drops that are brought to it.</summary>
sealed class ACERTEASCORES_LevelController : Component
{
    const float Rests = 1.5f, Joins = 0.8f, Shakes = 0.8f, Falls = 0.35f, Apart = 84;

    static readonly Template splash = Bursts.Water(), stars = Bursts.Stars();

    /// <summary>From the picture's middle, where the next one comes up meanwhile.</summary>
    static readonly Vector2 beside = new(-190, -110);

    readonly AudioClip splashSound = Sounds.Effect("splash"), imgAppearing = Sounds.Effect("pop"),
        rightColor = Sounds.Effect("right"), wrongColor = Sounds.Effect("boing"), pieceSound = Sounds.Effect("drip");
    readonly ACERTEASCORES_LevelSettings[] levels = ACERTEASCORES_LevelSettings.Read();
    readonly List<ColourDrop> drops = [];
    Sitter[][] all = [];
    FoundRow[] rows = [];
    int pictureIndex;

    /// <summary>The land behind, and the place of the picture; of the row of all pictures, and of the drops.</summary>
    public required Image background { get; init; }

    public required SceneObject picture { get; init; }

    public required SceneObject rowPlace { get; init; }

    public required SceneObject colorBar { get; init; }

    public required SceneObject okCheck { get; init; }

    public required Nuva nuva { get; init; }

    public required DyedSnail snail { get; init; }

    public required SpokenSign sign { get; init; }

    public int indexLevel { get; private set; }

    Sitter[] Sitters => all[indexLevel];

    FoundRow Row => rows[indexLevel];

    /// <summary>Drops can be taken, and are judged.</summary>
    public bool canPickColor { get; private set; }

    public bool HasErred { get; private set; }

    public IEnumerable<SceneObject> Drops => drops;

    /// <summary>The drop that the picture needs, for a fair player.</summary>
    public ColourDrop Right => drops.First(IsRight);

    public bool IsRight(SceneObject drop) => drop is ColourDrop { Colour: var colour } && colour == levels[indexLevel].Answer(pictureIndex);

    public void SetLevel()
    {
        ACERTEASCORES_LevelSettings level = levels[indexLevel];
        Glade.Show(background, indexLevel);
        pictureIndex = 0;
        foreach (SceneObject old in drops) old.Destroy();
        drops.Clear();
        foreach (FoundRow other in rows) other.Parent!.Active = other == Row;
        SignedColour[] colours = [.. level.Drops];
        float apart = 800f / (colours.Length - 1);
        for (int i = 0; i < colours.Length; i++)
        {
            var drop = new ColourDrop(colours[i], (i - (colours.Length - 1) / 2f) * apart);
            drop.Add(new DragPiece
            {
                targets = [picture], returns = true, homeSeconds = 0, reach = 150,
                pickSound = pieceSound, takenSound = null, runs = () => canPickColor, onTaken = () => PutPiece(drop),
                onPick = () => { sign.Hush(); drop.SayColour(); },
            });
            drops.Add(drop);
        }
        colorBar.Add(drops);
        Run(setPicture());
    }

    /// <summary>Everybody is glad about a colour, or calms down again.</summary>
    public void Celebrate(SignedColour colour, bool celebrates)
    {
        snail.Wear(colour);
        nuva.Cheer(celebrates);
        okCheck.Active = celebrates;
    }

    /// <summary>All pictures are there from the beginning, and painted while the child plays.</summary>
    protected override void OnCreated()
    {
        all =
        [
            .. levels.Select(level => level.pictures.Select((name, i) => new Sitter(name) { Active = false, IsFarOff = i > 0 || level != levels[0] }).ToArray()),
        ];
        picture.Add(all.SelectMany(level => level));
        rows = [.. all.Select(level => new FoundRow(level.Select(sitter => sitter.Small), at: default, apart: Apart))];
        foreach (SceneObject missing in rows.SelectMany(row => row.Children)) missing.Alpha = 0;                // pale, they would tell their colour
        rowPlace.Add(rows.Select((row, level) => new SceneObject("Level's row", active: false)
        {
            Sitters.Select((_, i) => new Prop(Pictures.Pad, at: ((i - 2) * Apart, 0))), row,
        }));
    }

    protected override void OnFrame()
    {
        if (canPickColor) Sitters[pictureIndex].Open(drops.Exists(drop => drop.Get<DragPiece>().IsHeld));
    }

    IEnumerator<Wait> setPicture()
    {
        Sitter sitter = Sitters[pictureIndex];
        sitter.Appear();
        imgAppearing.Play(0.25f);
        LocalizationLanguage language = LocalizationManager.Instance.CurrentLanguage;
        World.Current.Log.Write($"{language}");
        if (pictureIndex == 0 && language != LocalizationLanguage.Portuguese)
        {
            sign.Show(Texts.Get("opening"));
            yield return Wait.Seconds(sign.Seconds);
        }
        sign.Show(Texts.Get(sitter.Name));
        canPickColor = true;
    }

    void PutPiece(ColourDrop drop)
    {
        if (!canPickColor) return;
        splashSound.Play(0.4f);
        drop.Regrow();
        if (IsRight(drop)) Run(Colour(drop));
        else Run(Miss(drop));
    }

    IEnumerator<Wait> Colour(ColourDrop drop)
    {
        canPickColor = false;
        Sitter sitter = Sitters[pictureIndex];
        sitter.Live();
        stars.Copy(at: sitter.WorldPosition);
        Celebrate(drop.Colour, true);
        sign.Show(Texts.Story("praise").GetRandomItem().Now);
        rightColor.Play(0.4f);
        World.Current.Log.Write("Uau");
        yield return Wait.Seconds(Rests);
        yield return Wait.Until(() => !sign.IsSpeaking);
        Celebrate(drop.Colour, false);
        sitter.Active = false;
        Row.Find(pictureIndex, from: sitter.WorldPosition + beside);  // not before: it would sit in its own mouth
        if (++pictureIndex < Sitters.Length)
        {
            Run(setPicture());
            yield break;
        }
        yield return Wait.Seconds(Joins);
        if (indexLevel + 1 < levels.Length)
        {
            indexLevel++;
            SetLevel();
        }
        else ACERTEASCORES_GameManager.instance.FinishGame();
    }

    /// <summary>The picture spits it out, and it bursts on Nuva's head.</summary>
    IEnumerator<Wait> Miss(ColourDrop drop)
    {
        HasErred = true;
        wrongColor.Play(0.4f);
        sign.Show(Texts.Get("wrong"));
        var falling = new Prop(drop.Look, at: (0, Pictures.DropHeight / 2), order: 5);
        picture.Add(falling);
        yield return falling.ShakePosition(10, Shakes);
        yield return falling.MoveTo(nuva.Head, Falls, Ease.InQuad);
        falling.Destroy();
        splash.Copy(at: nuva.Head);
        snail.Wear(drop.Colour);
        nuva.Drench(drop.Colour);
    }
}
