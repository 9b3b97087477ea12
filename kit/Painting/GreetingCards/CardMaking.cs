using Kelmo.Games.Generics;
using Painting;

namespace Kelmo.Games.GreetingCards;

/// <summary>What a finger does on the card just now.</summary>
public enum STATE
{
    /// <summary>A panel or a catalogue is open.</summary>
    PAUSADO,
    ESPERANDO,

    /// <summary>Things are moved about.</summary>
    MOVENDO,

    /// <summary>Taps give parts the chosen colour.</summary>
    COLORINDO,

    /// <summary>Taps give parts the chosen pattern.</summary>
    ESTAMPANDO,

    /// <summary>Two fingers make the selected thing larger and turn it.</summary>
    REDIMENSIONANDO,
    APAGANDO,
}

/// <summary>
/// The heart of a game in which cards are made: it knows what a finger does now, which colour, pattern and thing are
/// chosen, and puts messages, drawings and stickers on the paper. All that lies on the card asks it first.
/// </summary>
public abstract class CardMaking : Component
{
    static readonly PerRun<CardMaking?> live = new();

    public STATE state;
    public CardItem? selectedDrawing;
    public SKColor selectedColor = Coral;
    public Picture? selectedPattern;

    /// <summary>The catalogues: messages, drawings to colour and stickers.</summary>
    public Template[] mensagens = [], desenhos = [], adesivos = [];

    /// <summary>The palette. What is picked is the tint of the image.</summary>
    public Image[] colors = [];

    public Picture[] patterns = [];
    public required SceneObject paper;
    public Toggle? soundtoggle;

    /// <summary>The panels with the catalogues: all children of "PopUps" on the first canvas.</summary>
    public List<SceneObject> popups = [];

    public bool m_clicked;

    /// <summary>What the eraser has taken, the last one on top: whether it is still gone, and how it comes back.</summary>
    readonly Stack<(Func<bool> IsGone, Action Return)> erased = [];

    /// <summary>The one whose card is on the screen.</summary>
    public static CardMaking? Live => live.Value.Alive() ? live.Value : null;

    public abstract void PlaySound(string name);

    protected abstract void SetVolumes(float effects, float music);

    public void StartGame()
    {
        state = STATE.ESPERANDO;
        FirstCanvas.Child("Start")!.Active = false;
        PlaySound("click");
    }

    public void ShowPopUp(string name)
    {
        if (popups.Find(popup => popup.Name == name) is not SceneObject found) return;
        found.Active = true;
        state = STATE.PAUSADO;
        PlaySound("click");
    }

    public void HidePopUps()
    {
        foreach (SceneObject popup in popups) popup.Active = false;
    }

    public virtual void CreateMessage(int id) => Create(mensagens[id], STATE.MOVENDO);

    public virtual void CreateDrawing(int id) => Create(desenhos[id], STATE.COLORINDO);

    public void CreateSticker(int id) => Create(adesivos[id], STATE.MOVENDO);

    public void SelectColor(int id)
    {
        selectedColor = colors[id].Tint;
        Pick(STATE.COLORINDO);
    }

    public void SelectPattern(int id)
    {
        selectedPattern = patterns[id];
        Pick(STATE.ESTAMPANDO);
    }

    public void SelectEraser()
    {
        state = STATE.APAGANDO;
        PlaySound("click");
    }

    /// <summary>Something that the eraser has taken can come back.</summary>
    public bool CanUndo
    {
        get
        {
            while (erased.TryPeek(out var last) && !last.IsGone()) erased.Pop();
            return erased.Count > 0;
        }
    }

    /// <summary>The last thing that the eraser has taken lies on the card again, with its colours.</summary>
    public void Undo()
    {
        if (!CanUndo) return;
        PlaySound("selecionar");
        erased.Pop().Return();
    }

    /// <summary>The thing is hidden, and not destroyed: one tap on an area takes a drawing with all its colours.</summary>
    public void Erase(SceneObject thing)
    {
        PlaySound("apagar");
        thing.Active = false;
        if (selectedDrawing.Alive() && selectedDrawing.Object == thing) selectedDrawing = null;
        erased.Push((() => thing.Alive() && !thing.Active, () => PutBack(thing)));
    }

    /// <summary>The paper is white again.</summary>
    public void Erase(Paintable ground)
    {
        PlaySound("apagar");
        if (!ground.IsPainted) return;
        var (colour, pattern) = (ground.Colour, ground.Pattern);
        ground.Paint(Paintable.White, null);
        erased.Push((() => !ground.IsPainted, () => ground.Paint(colour, pattern)));
    }

    public void SaveCard()
    {
        PlaySound("click");
        Run(Get<CardPrinter>().takeScreenShot());
    }

    public void Mute()
    {
        float volume = World.Current.Mixer.Volume = soundtoggle!.IsOn ? 0 : 1;      // also of what the game doesn't play by name
        SetVolumes(volume, volume);
    }

    public void BackToApp()
    {
        if (m_clicked) return;
        m_clicked = true;
        WayOut.ToShelf();
    }

    protected SceneObject Create(Template template, STATE next)
    {
        SceneObject made = template.Copy(paper);
        selectedDrawing = made.Find<CardItem>();
        Pick(next);
        return made;
    }

    /// <summary>Something that was taken off the card lies on it again.</summary>
    protected void TakeBack(SceneObject thing)
    {
        thing.Active = true;
        thing.ToFront();
        selectedDrawing = thing.Find<CardItem>();
        Pick(STATE.COLORINDO);
    }

    protected virtual void PutBack(SceneObject thing)
    {
        thing.Active = true;
        selectedDrawing = thing.Find<CardItem>();
    }

    protected override void OnCreated()
    {
        Time.Scale = 1;
        Scenes.Loaded += LeaveWithTheGame;
        ScreenManager.AutoRotateWithScreenOrientation(ScreenOrientation.LandscapeLeft);
        live.Value = this;
    }

    protected override void OnFirstFrame()
    {
        state = STATE.PAUSADO;
        popups = [.. FirstCanvas.Child("PopUps")!.Children];
    }

    Canvas FirstCanvas => Object.Scene!.Objects.OfType<Canvas>().First();

    void Pick(STATE next)
    {
        state = next;
        PlaySound("selecionar");
        HidePopUps();
    }

    /// <summary>Whoever keeps the card over other screens still loses it when the child is back at the games.</summary>
    void LeaveWithTheGame(Scene scene, bool added)
    {
        if (scene.Name is not ("GameSelection" or "ThemeSelection")) return;
        Scenes.Loaded -= LeaveWithTheGame;
        if (live.Value == this) live.Value = null;
        if (Object.Alive()) Object.Destroy();
    }
}
