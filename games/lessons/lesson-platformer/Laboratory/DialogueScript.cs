using Events;
using Kelmo.Games.LessonPlatformer;
using PlayerScripts;
using Standalone;

namespace Managers;

/// <summary>What the doctor says before Kiro runs off and when he is back. With some lines something is shown.</summary>
sealed class DialogueScript(Laboratory place) : Component
{
    public enum GamePhases { Starting, Playing, Ending }

    public enum DialoguePhase { Standby, Typing, Done }

    /// <summary>Kiro leaves, the room comes back, and two taps that follow each other too quickly are one.</summary>
    const float kiroAnimTime = 1, fadeInTime = 1.4f, touchCooldown = 0.15f;

    readonly FirstOnly finish = new(), end = new();

    IReadOnlyList<string> currentDialogue = [];
    int dialogueId, previousDialogueId;
    double touchTimeStamp;

    public GamePhases gamePhase { get; private set; }

    public DialoguePhase currentPhase { get; private set; }

    bool IsTyped => place.Words.Text == currentDialogue[previousDialogueId];

    /// <summary>A tap: it begins, shows the rest of a line, or leads to the next one.</summary>
    public void Touch()
    {
        if (Time.Now < touchTimeStamp) return;
        touchTimeStamp = Time.Now + touchCooldown;
        if (currentPhase == DialoguePhase.Standby)
        {
            place.Begin();
            LoadNewDialogue(place.Opening);
        }
        else if (currentPhase == DialoguePhase.Typing) SkipSentence();
    }

    /// <summary>Kiro is at the gate, or a told scene ends the lesson.</summary>
    public void StartFadeIn()
    {
        if (!finish.Take()) return;
        currentPhase = DialoguePhase.Done;
        CanvasAssistent.instance!.inputPanel.Active = false;
        place.Return(fadeInTime, () =>
        {
            Scenes.Find<PlayerCollider>()!.Object.Active = false;     // behind the picture nobody hits him any more
            MusicHandler.instance?.EndLaboratoryMusic();
            BT_AudioHandler.instance?.StopAmbience();
            gamePhase = GamePhases.Ending;
            LoadNewDialogue(place.Ending);
        });
    }

    protected override void OnCreated()
    {
        Object.Add(new GameEventListener { Event = LessonEvents.LessonEnds, Response = StartFadeIn });
    }

    void LoadNewDialogue(IReadOnlyList<string> NewDialogue)
    {
        (currentDialogue, dialogueId, currentPhase) = (NewDialogue, 0, DialoguePhase.Typing);
        TypeNewSentence();
    }

    void SkipSentence()
    {
        if (!IsTyped)
        {
            StopRoutines();
            place.Words.Text = currentDialogue[previousDialogueId];
        }
        else if (ShowNext()) place.PutPaperAway();
        else TypeNewSentence();
    }

    void TypeNewSentence()
    {
        if (dialogueId < currentDialogue.Count)
        {
            previousDialogueId = dialogueId++;
            foreach (Exhibit it in place.Exhibits) it.WasShown = false;
            if (!ShowNext()) place.ClearBoard();
            place.Say(currentDialogue[previousDialogueId]);
            Run(TypeWriter.Type(currentDialogue[previousDialogueId], place.Words, playSfx: true));
        }
        else if (gamePhase == GamePhases.Starting) StartGame();
        else EndGame();
    }

    /// <summary>The next thing that belongs to this line. A line with two shows the second one after a tap.</summary>
    bool ShowNext()
    {
        Exhibit? due = place.Exhibits.FirstOrDefault(it => !it.WasShown && it.Phase == gamePhase && it.Line == previousDialogueId);
        if (due is null) return false;
        foreach (Exhibit it in place.Exhibits) it.Active = it == due;
        return due.WasShown = true;
    }

    void StartGame()
    {
        (gamePhase, currentPhase) = (GamePhases.Playing, DialoguePhase.Done);
        BT_AudioHandler.Play(BT_AudioHandler.Begin);
        place.Leave(kiroAnimTime, () =>
        {
            MusicHandler.instance?.GameplayMusic();
            MusicHandler.instance?.AmbienceMusic();
            CanvasAssistent.instance!.inputPanel.Active = true;
            LessonEvents.LessonStarts.Raise();
        });
    }

    void EndGame()
    {
        if (!end.Take()) return;
        BT_AudioHandler.instance?.StopMusc();
        Scenes.Find(BT_AudioHandler.Holder)?.Destroy();
        Scenes.Find(AttributesManager.Holder)?.Destroy();
        CongratulationsController.Show("GameSelection");
    }
}
