namespace Kelmo.Games.NascimentoDeMoises2;

/// <summary>How the baby came to the river; then the tutorial.</summary>
public sealed class NM2_PapirusIntro() : StoryPages(Texts.Story("story"), StoryPictures.Before(), atEnd: () => NM2_UIController.instance.CloseIntro());

/// <summary>How the princess found him; then the end of the game.</summary>
public sealed class NM2_PapirusFinal() : StoryPages(Texts.Story("end"), StoryPictures.After(), atEnd: () => NM2_GameManager.instance.FinishGame());
